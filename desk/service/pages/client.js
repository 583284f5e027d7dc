/** What a page in the client's web view can ask of the client. */
let lastId = 0;
const waiting = new Map();

/** Where this page lies for those who have a phone. */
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

/** How far down the client's bar reaches over a page that runs up behind it. */
const barHeight = 94;

/** Shows the client's bar for as long as the page's head lies behind it. */
export function showBarAfter(head) {
  let isShown = false;
  addEventListener('scroll', () => {
    const isBehind = head.getBoundingClientRect().bottom < barHeight;
    if (isBehind === isShown) return;
    isShown = isBehind;
    void callClient('app.showVantelNavBar', { show: Number(isBehind) });
  });
}
