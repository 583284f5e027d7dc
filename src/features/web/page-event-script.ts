/**
 * Hands an event to the web page. Depending on its age, a page takes events through one of three objects. The script
 * tries them in turn, until one doesn't refuse the event.
 */
export const pageEventScript = `(function (event) {
  const receivers = [
    [window.JSBridge, '_handleMessageFromApp'],
    [window.Native2JSBridge, '_handleMessageFromApp'],
    [window.PelorinJSBridge, '_handleMessageFromPelorin'],
  ];
  const hasRefused = (answer) => {
    try {
      answer = JSON.parse(answer);
    } catch {}
    return answer === 'no function' || ['cb404', 'ev404'].includes(answer?.__err_code);
  };
  let answer = 'no function';
  for (const [receiver, method] of receivers) {
    if (hasRefused(answer) && typeof receiver?.[method] === 'function') {
      answer = receiver[method](JSON.parse(JSON.stringify(event)));
    }
  }
  return answer;
})`;
