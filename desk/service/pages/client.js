/** What a page in the client's web view can ask of the client. */
let lastId = 0;
const waiting = new Map();

window.Native2JSBridge = {
  _handleMessageFromApp({ __callback_id: id, __params: answer }) {
    waiting.get(id)?.(answer);
    waiting.delete(id);
  },
};

/** Calls one of the client's operations, such as "view.close", and gives its answer. */
export function callClient(bridgeName, params = {}) {
  const id = String(++lastId);
  const call = { __callback_id: id, __params: { ...params, bridgeName, currentURL: location.href } };
  window.callMethodParams?.postMessage(JSON.stringify(call));
  return new Promise((resolve) => waiting.set(id, resolve));
}
