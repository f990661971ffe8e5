const { stripVTControlCharacters } = require('node:util');

/** Runs in the page in place of the app. Shows the error, and reloads the page as soon as the app can be built. */
function show(message) {
  const { src } = document.currentScript;
  const page = document.createElement('pre');
  page.textContent = message;
  page.style =
    'position: fixed; inset: 0; z-index: 11; margin: 0; padding: 20px; overflow: auto; background: #fff; font: 14px monospace';
  document.body.append(page);

  async function waitForMend() {
    const { ok } = await fetch(src).catch(() => ({ ok: false }));
    if (ok) location.reload();
    else setTimeout(waitForMend, 1000);
  }
  void waitForMend();
}

/** For the development server. Otherwise, the page would only show the logo. */
module.exports = (middleware) => (request, response, next) => {
  const isForPage = request.headers['sec-fetch-dest'] === 'script' && request.url.includes('.bundle');
  if (isForPage) {
    const { writeHead, end } = response;
    let hasFailed = false;
    response.writeHead = (status, ...headers) => {
      hasFailed = status === 500;
      return hasFailed
        ? writeHead.call(response, 200, { 'Content-Type': 'text/javascript' })
        : writeHead.call(response, status, ...headers);
    };
    response.end = (body, ...rest) =>
      end.call(
        response,
        hasFailed ? `(${show})(${JSON.stringify(stripVTControlCharacters(JSON.parse(body).message))})` : body,
        ...rest,
      );
  }
  return middleware(request, response, next);
};
