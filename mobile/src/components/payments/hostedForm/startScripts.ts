import { onlyOn } from '../../webPage/onlyOn';

// Insert values such as URLs with `literal`, so that they can't inject code.

const literal = (value: unknown) => JSON.stringify(value);

// Without this tag, phones would show the page zoomed out, as wide as on a computer.
const VIEWPORT = '<meta name="viewport" content="width=device-width, initial-scale=1">';

/** The script runs on `/proxy`, a page of the back end, and shows the card form there in an `iframe`. */
export const proxyStartScript = (formUrl: string, origins: readonly string[]) =>
  onlyOn(
    origins,
    `setTimeout(function () {
      var frame = document.createElement('iframe');
      frame.setAttribute('src', ${literal(formUrl)});
      frame.setAttribute('title', 'Card details');
      frame.setAttribute('width', '100%');
      frame.style.cssText = 'display: block; height: 100vh; border: 0';
      document.body.style.margin = 0;
      if (!document.querySelector('meta[name=viewport]')) document.head.insertAdjacentHTML('beforeend', ${literal(VIEWPORT)});
      var container = document.getElementById('iframe-container');
      container.textContent = '';
      container.appendChild(frame);
    }, 0);`,
  );

const CLIENT_CHECK_INTERVAL_MS = 500;

export const fiservStartScript = (config: object, origins: readonly string[]) =>
  // Keep `toLoadedNotice`, although the app ignores its content: the first message tells checkout to hide the loader.
  onlyOn(
    origins,
    `var origins = ${literal(origins)};
    function post(text) {
      if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
    }
    function forward(toText) {
      window.addEventListener('message', function (event) {
        var isTrusted = event.source === window || origins.indexOf(event.origin) >= 0;
        if (!isTrusted) return post(JSON.stringify({ unheardOrigin: event.origin }));
        if (!event.data) return;
        try {
          post(toText(event));
        } catch (error) {
          console.error('A message could not be forwarded', error.name);
        }
      });
    }
    var waiting = setInterval(function () {
      if (typeof uComClient === 'undefined') return;
      clearInterval(waiting);
      uComClient.init(${literal(config)});
      forward(function toLoadedNotice(event) {
        return JSON.stringify({ type: 'iframe_communication', origin: event.origin, data: event.data, timestamp: Date.now() });
      });
      forward(function toMessage(event) {
        return String(event.data.message);
      });
    }, ${CLIENT_CHECK_INTERVAL_MS});`,
  );
