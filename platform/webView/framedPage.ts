import { originOf } from './originOf';

/**
 * A page whose HTML the app itself puts into an iframe. So the app can run scripts in the page. Browsers forbid this if
 * the iframe loads the page from another site.
 */
export type FramedPage = {
  html: string;
  url: string;
  /**
   * The page sends this with each message, to prove that it is the sender. If the customer follows a link in the
   * iframe, the next page doesn't know the secret.
   */
  secret: string;
};

type Scripts = { scriptBeforeLoad?: string; scriptAfterLoad?: string };

const literal = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

/**
 * Returns the HTML for the iframe: the page with its base URL, the `ReactNativeWebView` object that phones provide, and
 * the scripts.
 */
export function toMarkup({ html, url, secret }: FramedPage, { scriptBeforeLoad, scriptAfterLoad }: Scripts): string {
  const setUp = `{
    document.currentScript.remove();
    document.head.append(Object.assign(document.createElement('base'), { href: ${literal(url)} }));
    window.ReactNativeWebView = {
      postMessage: (data) => parent.postMessage({ secret: ${literal(secret)}, text: String(data) }, '*'),
    };
    // Pass the page's own location to the scripts, because the frame has a URL of the app.
    const run = (script) => new Function('location', script)(${literal({ href: url, origin: originOf(url) })});
    run(${literal(scriptBeforeLoad ?? '')});
    addEventListener('load', () => run(${literal(scriptAfterLoad ?? '')}));
  }`;
  return `<script>${setUp}</script>${html}`;
}
