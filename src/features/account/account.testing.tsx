import { SmartBundle } from '~/toolkit/router/smart-bundle';
import type { RouteParams } from '~/toolkit/router/uri-util';
import { BindPhonePage } from './bind-phone-page';
import { LoginPage } from './login-page';

/** The pages on which a learner signs in, for the `pages` of a test's client. */
export const accountPages = {
  '//login': (params: RouteParams) => <LoginPage bundle={new SmartBundle(params)} />,
  '//mobile_phone_bind': (params: RouteParams) => <BindPhonePage bundle={new SmartBundle(params)} />,
};

/** The last button of the page on top. */
export const lastButton = () => [...document.querySelectorAll('main [role=button]')].at(-1) ?? null;
