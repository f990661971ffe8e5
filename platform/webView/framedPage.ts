import { originOf } from './originOf';

/** A page whose markup the app holds, so that a browser's frame can run the app's scripts in it. */
export type FramedPage = {
  html: string;
  url: string;
  /** Only this page knows it. A page to which the frame moves on cannot speak in its name. */
  secret: string;
};

type Scripts = { scriptBeforeLoad?: string; scriptAfterLoad?: string };

const literal = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

/** The page with its base URL, the bridge of a phone's web view, and the scripts. */
export function toMarkup({ html, url, secret }: FramedPage, { scriptBeforeLoad, scriptAfterLoad }: Scripts): string {
  const setUp = `{
    document.currentScript.remove();
    document.head.append(Object.assign(document.createElement('base'), { href: ${literal(url)} }));
    window.ReactNativeWebView = {
      postMessage: (data) => parent.postMessage({ secret: ${literal(secret)}, text: String(data) }, '*'),
    };
    // The frame has an address of the app's, so the scripts get the page's own in its place.
    const run = (script) => new Function('location', script)(${literal({ href: url, origin: originOf(url) })});
    run(${literal(scriptBeforeLoad ?? '')});
    addEventListener('load', () => run(${literal(scriptAfterLoad ?? '')}));
  }`;
  return `<script>${setUp}</script>${html}`;
}
