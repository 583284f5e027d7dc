import { routeTable } from '~/app/route-table';
import { WebUtil } from '~/features/web/web-util';
import { hostPort } from '~/host/port';
import { HostWindow } from '~/host/window';
import { KivoRouter } from '~/kit/router/kivo-router';
import { runApp } from '~/toolkit/app';
import { setTargetPlatform } from '~/toolkit/platform';
import { coverClient } from './cover/cover';
import { explainMissingPhone } from './cover/no-phone';
import { settingsFromQuery } from './host/settings';
import { startDesk } from './host/start';
import { KitPage } from './kit/kit-page';

const settings = settingsFromQuery(new URLSearchParams(location.search));
coverClient(await startDesk({ settings }).catch(explainMissingPhone));
setTargetPlatform(hostPort().platform);
await HostWindow.start((error) => console.error(error));

KivoRouter.init({
  pages: routeTable,
  homePage: () => <KitPage />,
  notFoundAddress: WebUtil.notFoundAddress,
  bindInvite: async () => {},
});
runApp(document.getElementById('kit') as HTMLElement, <KitPage />);
