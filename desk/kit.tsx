import { hostPort, isHostMap } from '~/host/port';
import { runApp } from '~/toolkit/app';
import { setTargetPlatform } from '~/toolkit/platform';
import { updateWindow, type WindowMetrics } from '~/toolkit/window';
import { coverClient } from './cover/cover';
import { settingsFromQuery } from './host/settings';
import { startDesk } from './host/start';
import { KitPage } from './kit/kit-page';

coverClient(await startDesk({ settings: settingsFromQuery(new URLSearchParams(location.search)) }));
const host = hostPort();
setTargetPlatform(host.platform);

const follow = (state: unknown) => updateWindow((state as { metrics: WindowMetrics }).metrics);
host.listen('window', (event) => isHostMap(event) && event.metrics && follow(event));
follow(await host.invoke('window', 'getState'));

runApp(document.getElementById('kit') as HTMLElement, <KitPage />);
