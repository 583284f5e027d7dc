import { create, type MessageInitShape, toBinary } from '@bufbuild/protobuf';
import type { ReactNode } from 'react';
import { operations } from '~/data/operations';
import { User, UserLoginType } from '~/data/user';
import { RecordingHost } from '~/host/host.testing';
import type { HostMap } from '~/host/port';
import '~/kit/theme.css';
import { KivoRouter } from '~/kit/router/kivo-router';
import { pageRoute } from '~/kit/router/route-builders';
import { parseJsonMap } from '~/toolkit/json';
import { Navigator } from '~/toolkit/navigation/navigator';
import type { RouteParams } from '~/toolkit/router/uri-util';
import { middle, show, tap } from '~/toolkit/touch.testing';

type Operations = typeof operations;
type Answers = { [Name in keyof Operations]?: MessageInitShape<Operations[Name]['response']> };

/** The client around a widget: a signed-in learner, a service that answers as told, and pages that say their names. */
export class TestClient {
  readonly host = RecordingHost.install();
  readonly opened: [route: string, params: RouteParams | undefined][] = [];
  /** An operation without an answer fails. */
  answers: Answers = {};
  box: HTMLElement = document.createElement('div');
  navigator: Navigator | null = null;

  constructor() {
    this.host.answers['preferences getAll'] = {};
    this.host.answers['connectivity check'] = 'wifi';
    this.host.answers['wj_network send'] = (request) => this._respond(String((request as HostMap).url));
    KivoRouter.init({
      pages: {
        findTarget: (route, bundle) => {
          this.opened.push([route, bundle.map]);
          return <div>{route}</div>;
        },
      },
      homePage: () => <div>home</div>,
      notFoundAddress: async () => '',
      bindInvite: async () => {},
    });
  }

  async show(widget: ReactNode): Promise<void> {
    await User.instance.update({ isLoggedIn: true, loginType: UserLoginType.phone, userId: 1n });
    this.box = show(
      <Navigator
        ref={(navigator) => {
          this.navigator = navigator;
        }}
        initialRoute={() => pageRoute(widget)}
      />,
    );
  }

  /** The innermost element with a text. */
  find(text: string): Element | null {
    return [...this.box.querySelectorAll('*')].findLast(({ textContent }) => textContent === text) ?? null;
  }

  async tap(text: string): Promise<void> {
    await tap(...middle(this.find(text)));
  }

  get text(): string {
    return this.box.textContent;
  }

  /** The parameters of each analytics event of a name. */
  events(name: string): object[] {
    return this.host
      .argumentsOf('applog onEventV3')
      .map((args) => args as HostMap)
      .filter(({ event }) => event === name)
      .map(({ extJsonStr }) => parseJsonMap(String(extJsonStr)));
  }

  private _respond(url: string): HostMap {
    const path = new URL(url).pathname.replace(/^\//, '');
    const entry = Object.entries(operations).find(([, operation]) => operation.path.replace(/^\//, '') === path);
    const answer = this.answers[entry?.[0] as keyof Operations];
    if (!entry || !answer) return { status_code: 500 };
    const schema = entry[1].response;
    return { status_code: 200, headers: {}, body: toBinary(schema, create(schema, answer as object)) };
  }
}
