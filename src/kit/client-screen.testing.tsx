import type { ReactNode } from 'react';
import { page } from 'vitest/browser';
import { Navigator } from '~/toolkit/navigation/navigator';
import type { RouteParams } from '~/toolkit/router/uri-util';
import { Finger, press, show, until } from '~/toolkit/touch.testing';
import { KivoRouter } from './router/kivo-router';
import { pageRoute } from './router/route-builders';
import type { RouteName, Routes } from './router/routes';
import { StatusBar } from './status-icons';
import './theme.css';
import { OKToast } from './toasts/ok-toast';
import { ToastManager } from './toasts/toast-manager';

/**
 * Keeps a toast until the browser has handled all touches of the test. On a busy machine, the toast would else be gone
 * before the test looks.
 */
const { removeFuture } = ToastManager;
ToastManager.removeFuture = async (toast) => {
  await Finger.untilLifted();
  removeFuture.call(ToastManager, toast);
};

type Pages = { [Name in RouteName]?: (params: Routes[Name]) => ReactNode };

// biome-ignore lint/suspicious/noExplicitAny: TypeScript asks for `any[]` where a class extends one that is a parameter
type Arguments = any[];

/** Adds a screen to the class of a test client: it shows pages, and lets tests see and touch them. */
export function withScreen<Base extends new (...args: Arguments) => object>(base: Base) {
  return class extends base {
    readonly opened: [route: string, params: RouteParams | undefined][] = [];
    /** The pages to show in full when they are opened by route name. For other route names, only the name shows. */
    pages: Pages = {};
    box: HTMLElement = document.createElement('div');
    navigator!: Navigator;

    constructor(...args: Arguments) {
      super(...args);
      KivoRouter.init({
        pages: {
          findTarget: (route, bundle) => {
            this.opened.push([route, bundle.map]);
            const page = this.pages[route as RouteName] as ((params: RouteParams) => ReactNode) | undefined;
            return page?.(bundle.map ?? {}) ?? <div>{route}</div>;
          },
        },
        homePage: (tab) => <div>home {tab}</div>,
        notFoundAddress: async () => '',
        bindInvite: async () => {},
      });
    }

    /** Starts the client anew with a widget as its first page. */
    async show(widget: ReactNode): Promise<void> {
      // Toasts of the last test would still show in this one.
      ToastManager.dismissAll();
      this.box = show(
        <OKToast>
          <StatusBar>
            <Navigator
              ref={(navigator) => {
                this.navigator = navigator ?? this.navigator;
              }}
              initialRoute={() => pageRoute(widget)}
            />
          </StatusBar>
        </OKToast>,
      );
    }

    /** Opens a page, or an address, above those that are there. `closed` gives what it closes with. */
    open(target: ReactNode): { closed: Promise<unknown> } {
      const closed =
        typeof target === 'string'
          ? KivoRouter.openLink(this.navigator, target)
          : this.navigator.push(pageRoute(target));
      return { closed };
    }

    /** The innermost element whose text or label is `name`. If several pages have one, that of the topmost page. */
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

    async seeNoMore(name: string): Promise<void> {
      await until(() => !this.find(name));
    }

    /** Touches an element, by its text or label, once it can be touched. */
    press(target: string | (() => Element | null)): Promise<void> {
      return press(typeof target === 'string' ? () => this.find(target) : target);
    }

    async fill(placeholder: string, text: string): Promise<void> {
      const field = page.getByPlaceholder(placeholder).last();
      await until(() => field.query());
      await field.fill(text);
    }

    get text(): string {
      return this.box.textContent;
    }
  };
}
