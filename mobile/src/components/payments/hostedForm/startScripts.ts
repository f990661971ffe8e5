import { onlyOn } from '../../webPage/onlyOn';

// The scripts that start the gateways' forms. Values enter only as JSON literals.

const literal = (value: unknown) => JSON.stringify(value);

// Without it a phone draws a page as wide as a desk's, and makes it small.
const VIEWPORT = '<meta name="viewport" content="width=device-width, initial-scale=1">';

/** Fills the back end's proxy page with the form. That page may hold nothing but the container. */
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

/**
 * Starts the gateway's client in its own page, once it is there. From then on, forwards what that page and the allowed
 * frames post, and names others. Each message also goes out in a wrapper, which shows that the form is alive.
 */
export const fiservStartScript = (config: object, origins: readonly string[]) =>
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
      forward(function (event) {
        return JSON.stringify({ type: 'iframe_communication', origin: event.origin, data: event.data, timestamp: Date.now() });
      });
      forward(function (event) {
        return String(event.data.message);
      });
    }, ${CLIENT_CHECK_INTERVAL_MS});`,
  );
