import { beforeEach } from 'vitest';
import { page } from 'vitest/browser';
import '~/kit/theme.css';
import { User } from '~/data/user';
import { KivoRouter } from '~/kit/router/kivo-router';
import { pageRoute } from '~/kit/router/route-builders';
import { OKToast } from '~/kit/toasts/ok-toast';
import { Navigator } from '~/toolkit/navigation/navigator';
import { setTargetPlatform } from '~/toolkit/platform';
import { press as pressElement, show, until } from '~/toolkit/touch.testing';
import { BindPhonePage } from './bind-phone-page';
import { LoginPage } from './login-page';

/** The home page, which each test begins on, with nobody signed in. */
export let navigator: Navigator;

KivoRouter.init({
  pages: {
    findTarget: async (url, bundle) => {
      if (url === '//login') return <LoginPage bundle={bundle} />;
      return url === '//mobile_phone_bind' && <BindPhonePage bundle={bundle} />;
    },
  },
  homePage: () => null,
  notFoundAddress: async () => '',
  bindInvite: async () => {},
});

beforeEach(async () => {
  setTargetPlatform('android');
  await User.instance.update({ isLoggedIn: false });
  show(
    <OKToast>
      <Navigator
        ref={(widget) => {
          if (widget) navigator = widget;
        }}
        initialRoute={() => pageRoute('home')}
      />
    </OKToast>,
  );
});

/** The innermost element with a text. */
export const find = (text: string) =>
  [...document.querySelectorAll('*')].findLast(({ textContent }) => textContent?.trim() === text) ?? null;

export const see = (text: string) => until(() => find(text));

export const press = (target: string | (() => Element | null)) =>
  pressElement(typeof target === 'string' ? () => find(target) : target);

/** The button at the foot of the top page. */
export const lastButton = () => [...document.querySelectorAll('main [role=button]')].at(-1) ?? null;

export const fill = (field: string, text: string) => page.getByPlaceholder(field).last().fill(text);
