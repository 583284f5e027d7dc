/**
 * What a phone's web view gives to a page. The desk shows the page in a frame, so the server puts this script into each
 * page of the service that a frame asks for. The frame's name lists the objects through which the page sends messages.
 */
(() => {
  for (const name of JSON.parse(window.name || '[]')) {
    window[name] = { postMessage: (message) => parent.postMessage({ channel: name, message: String(message) }, '*') };
  }
  const status = Number(document.currentScript.dataset.status);
  addEventListener('message', ({ source, data }) => {
    if (source !== parent) return;
    // A question that comes before this page is loaded was meant for the page before.
    if (data.question && document.readyState === 'complete')
      parent.postMessage({ question: data.question, status }, '*');
    if (!data.script) return;
    let answer;
    try {
      // biome-ignore lint/security/noGlobalEval: running the client's scripts is what this is for
      answer = { id: data.id, result: String(window.eval(data.script)) };
    } catch (error) {
      answer = { id: data.id, error: String(error) };
    }
    parent.postMessage(answer, '*');
  });
  parent.postMessage({ started: location.href }, '*');
})();
