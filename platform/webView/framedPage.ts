import { originOf } from './originOf';

/** A page whose HTML the app puts into an iframe, to add scripts to it. */
export type FramedPage = {
  html: string;
  url: string;
  /** `ReactNativeWebView` adds this random string to each message, as proof that the message comes from this page. */
  secret: string;
};

type Scripts = { scriptBeforeLoad?: string; scriptAfterLoad?: string };

const literal = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

/** The page with the app's scripts, and with `ReactNativeWebView`, so that it can send messages, as on phones. */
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
