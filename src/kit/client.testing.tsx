import type { ReactNode } from 'react';
import { TestService } from '~/data/service.testing';
import { Navigator } from '~/toolkit/navigation/navigator';
import type { RouteParams } from '~/toolkit/router/uri-util';
import { press, show, until } from '~/toolkit/touch.testing';
import { KivoRouter } from './router/kivo-router';
import { pageRoute } from './router/route-builders';
import './theme.css';
import { OKToast } from './toasts/ok-toast';

type Page = (params: RouteParams) => ReactNode;

/** The client around a widget: a signed-in learner, a service that answers as told, and pages that say their names. */
export class TestClient extends TestService {
  readonly opened: [route: string, params: RouteParams | undefined][] = [];
  /** Pages to be shown themselves, by their route names. */
  pages: Record<string, Page> = {};
  box: HTMLElement = document.createElement('div');
  navigator: Navigator | null = null;

  constructor() {
    super();
    KivoRouter.init({
      pages: {
        findTarget: (route, bundle) => {
          this.opened.push([route, bundle.map]);
          return this.pages[route]?.(bundle.map ?? {}) ?? <div>{route}</div>;
        },
      },
      homePage: (tab) => <div>home {tab}</div>,
      notFoundAddress: async () => '',
      bindInvite: async () => {},
    });
  }

  async show(widget: ReactNode): Promise<void> {
    await this.signIn();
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

  /** The innermost element with a text or a label, the topmost page's before those below it. */
  find(name: string): Element | null {
    return (
      [...this.box.querySelectorAll('*')].findLast(
        (element) => element.textContent?.trim() === name || element.getAttribute('aria-label') === name,
      ) ?? null
    );
  }

  see(name: string): Promise<Element> {
    return until(() => this.find(name)) as Promise<Element>;
  }

  /** Touches an element, by its text or label, once it can be touched. */
  press(target: string | (() => Element | null)): Promise<void> {
    return press(typeof target === 'string' ? () => this.find(target) : target);
  }

  get text(): string {
    return this.box.textContent;
  }
}
