import { create, type MessageInitShape, toBinary } from '@bufbuild/protobuf';
import type { ReactNode } from 'react';
import { type Operations, operations, type ResponseOf } from '~/data/operations';
import { User, UserLoginType } from '~/data/user';
import { RecordingHost } from '~/host/host.testing';
import type { HostMap, HostValue } from '~/host/port';
import '~/kit/theme.css';
import { KivoRouter } from '~/kit/router/kivo-router';
import { pageRoute } from '~/kit/router/route-builders';
import { OKToast } from '~/kit/toasts/ok-toast';
import { parseJsonMap } from '~/toolkit/json';
import { Navigator } from '~/toolkit/navigation/navigator';
import type { RouteParams } from '~/toolkit/router/uri-util';
import { Signal } from '~/toolkit/signal';
import { middle, show, tap } from '~/toolkit/touch.testing';

type Answers = { [Name in keyof Operations]?: MessageInitShape<ResponseOf<Name>> };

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
    this.host.answers['wj_network send'] = (request) => this._respond(request);
    KivoRouter.init({
      pages: {
        findTarget: (route, bundle) => {
          this.opened.push([route, bundle.map]);
          return <div>{route}</div>;
        },
      },
      homePage: (tab) => <div>home {tab}</div>,
      notFoundAddress: async () => '',
      bindInvite: async () => {},
    });
  }

  async show(widget: ReactNode): Promise<void> {
    await User.instance.update({ isLoggedIn: true, loginType: UserLoginType.phone, userId: 1n });
    this.box = show(
      <OKToast>
        <Navigator
          ref={(navigator) => {
            this.navigator = navigator;
          }}
          initialRoute={() => pageRoute(widget)}
        />
      </OKToast>,
    );
  }

  /** The innermost element with a text. */
  find(text: string): Element | null {
    return [...this.box.querySelectorAll('*')].findLast(({ textContent }) => textContent === text) ?? null;
  }

  async tap(text: string): Promise<void> {
    await tap(...middle(this.find(text)));
  }

  /** How often the service was asked for something. */
  countOf(operation: keyof Operations): number {
    return this.host.argumentsOf('wj_network send').filter((request) => nameOf(request) === operation).length;
  }

  /** Keeps back all further answers, which are those of now, until the function that it gives is called. */
  holdAnswers(): () => void {
    const { reached, complete } = new Signal();
    const { answers } = this.host;
    const respond = answers['wj_network send'] as (request: HostValue) => Promise<HostValue>;
    answers['wj_network send'] = async (request) => {
      const answer = await respond(request);
      await reached;
      return answer;
    };
    return () => {
      answers['wj_network send'] = respond;
      complete();
    };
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

  private async _respond(request: HostValue): Promise<HostMap> {
    const name = nameOf(request);
    const answer = name && this.answers[name];
    if (!answer) return { status_code: 500 };
    const { response: schema } = await operations[name].load();
    return { status_code: 200, headers: {}, body: toBinary(schema, create(schema, answer as object)) };
  }
}

function nameOf(request: HostValue): keyof Operations | undefined {
  const path = new URL(String((request as HostMap).url)).pathname.replace(/^\//, '');
  const names = Object.keys(operations) as (keyof Operations)[];
  return names.find((name) => operations[name].path.replace(/^\//, '') === path);
}
