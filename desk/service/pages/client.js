// The calls that a web page in the client's web view can make to the client.

let lastId = 0;
const waiting = new Map();

/** The address that this page has on a phone. On a desk machine, its frame has another one. */
export const address = `{{origin}}${location.pathname}${location.search}`;

window.Native2JSBridge = {
  _handleMessageFromApp({ __callback_id: id, __params: answer }) {
    waiting.get(id)?.(answer);
    return waiting.delete(id);
  },
};

/** Calls one of the client's operations, such as "view.close", and gives its answer: `{ code, data }`. */
export function callClient(bridgeName, params = {}) {
  const id = String(++lastId);
  const call = { __callback_id: id, __params: { currentURL: address, ...params, bridgeName } };
  window.callMethodParams?.postMessage(JSON.stringify(call));
  return new Promise((resolve) => waiting.set(id, resolve));
}

/** About how many pixels the client's title bar covers at the top of a page that runs up behind it. */
const barHeight = 94;

/** Shows the client's title bar while the page's head is scrolled away behind it. */
export function showBarAfter(head) {
  let isShown = false;
  addEventListener('scroll', () => {
    const isBehind = head.getBoundingClientRect().bottom < barHeight;
    if (isBehind === isShown) return;
    isShown = isBehind;
    void callClient('app.showVantelNavBar', { show: Number(isBehind) });
  });
}
