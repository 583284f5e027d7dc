import type { Phone } from '../phone';
import { readNumber, readText } from '../values';
import { WebPage } from '../web/web-page';

/** "web_view", with a channel of its own for each view: web pages inside the client. */
export function provideWebView(phone: Phone): void {
  const pages = new Map<number, WebPage>();
  phone.provide('web_view', {
    create: (args) => {
      const { initialUrl, javascriptChannelNames } = args as { initialUrl: string; javascriptChannelNames: string[] };
      const page = new WebPage(phone, javascriptChannelNames, (event, details) =>
        phone.call(channel, event, details).catch(() => {}),
      );
      const id = phone.addView(page.element);
      const channel = `plugins.vantel.io/webview_${id}`;
      pages.set(id, page);
      phone.provide(channel, {
        evaluateJavascript: (script) => page.evaluate(String(script)),
        reload: () => page.reload(),
      });
      page.open(initialUrl);
      return id;
    },
    dispose: (args) => {
      const id = readNumber(args, 'id');
      pages.get(id)?.dispose();
      pages.delete(id);
      phone.removeView(id);
      phone.withdraw(`plugins.vantel.io/webview_${id}`);
    },
  });

  // The page for withdrawals, which the host shows over the whole client.
  phone.provide('qv_webview', {
    open_web_view: (args) => {
      const callBack = readText(args, 'close_call_back');
      phone.visit({
        title: 'Web page',
        url: readText(args, 'web_url'),
        onReturn: () => phone.call('qv_webview', callBack),
      });
    },
  });
}
