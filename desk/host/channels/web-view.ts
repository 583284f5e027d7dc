import type { HostMap } from '~/host/port';
import type { Phone } from '../phone';
import { number, text } from '../values';
import { WebPage } from '../web/web-page';

/**
 * Web pages inside the client. On the channel "web_view", "create" with a view's creation parameters gives the id of the
 * view, and "dispose" with {"id"} takes it away. Each view has the channel "plugins.vantel.io/webview_" followed by its
 * id. There "onPageStarted" tells the true address of the page that now stands in the main frame, before that page can
 * say anything, and a "javascriptChannelMessage" always comes from the page that was told of last.
 */
export function provideWebView(phone: Phone): void {
  const pages = new Map<number, WebPage>();
  phone.provide('web_view', {
    create: (args) => {
      const isOnline = () => phone.settings.value.connectivity !== 'none';
      const page = new WebPage(isOnline, (event, details) => phone.call(channel, event, details).catch(() => {}));
      const id = phone.addView(page.element);
      const channel = `plugins.vantel.io/webview_${id}`;
      pages.set(id, page);
      phone.provide(channel, {
        evaluateJavascript: (script) => page.evaluate(String(script)),
        reload: () => page.reload(),
        updateSettings: () => null,
        addJavascriptChannels: (names) => page.setChannels([...page.channels, ...(names as string[])]),
        removeJavascriptChannels: (names) =>
          page.setChannels(page.channels.filter((name) => !(names as string[]).includes(name))),
      });
      const { initialUrl, javascriptChannelNames } = args as HostMap;
      page.setChannels(javascriptChannelNames as string[]);
      if (initialUrl) page.open(initialUrl as string);
      return id;
    },
    dispose: (args) => {
      const id = number(args, 'id');
      pages.get(id)?.dispose();
      pages.delete(id);
      phone.removeView(id);
      phone.withdraw(`plugins.vantel.io/webview_${id}`);
    },
  });

  // A page of the host's own over the whole client, such as the one for withdrawals.
  phone.provide('qv_webview', {
    open_web_view: (args) => {
      const callBack = text(args, 'close_call_back');
      phone.visit({
        title: 'Web page',
        url: text(args, 'web_url'),
        onReturn: () => phone.call('qv_webview', callBack),
      });
    },
  });
}
