import { originOf } from './originOf';

/**
 * A page whose HTML the app puts into an iframe, together with scripts. If the iframe loaded the URL itself, the app
 * couldn't add scripts.
 */
export type FramedPage = {
  html: string;
  url: string;
  /**
   * A random string that `ReactNativeWebView` adds to each message. The string proves that the message comes from this
   * page, not from another page.
   */
  secret: string;
};

type Scripts = { scriptBeforeLoad?: string; scriptAfterLoad?: string };

const literal = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

/**
 * Returns the iframe's HTML: the page and the app's scripts. Adds `ReactNativeWebView`, so that the page can send
 * messages, as on phones.
 */
export function toMarkup({ html, url, secret }: FramedPage, { scriptBeforeLoad, scriptAfterLoad }: Scripts): string {
  const setUp = `{
    document.currentScript.remove();
    document.head.append(Object.assign(document.createElement('base'), { href: ${literal(url)} }));
    window.ReactNativeWebView = {
      postMessage: (data) => parent.postMessage({ secret: ${literal(secret)}, text: String(data) }, '*'),
    };
    // The app's scripts may check location.origin. In the iframe, the location is framed.html, so pass them the real
    // page's location.
    const run = (script) => new Function('location', script)(${literal({ href: url, origin: originOf(url) })});
    run(${literal(scriptBeforeLoad ?? '')});
    addEventListener('load', () => run(${literal(scriptAfterLoad ?? '')}));
  }`;
  return `<script>${setUp}</script>${html}`;
}
