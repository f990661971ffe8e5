/** Fetches go to the servers of the build's keys, and pictures and framed pages may come from any host. */
const APP_POLICY = {
  'default-src': "'self'",
  // WebAssembly reads codes from the camera's picture.
  'script-src': "'self' 'wasm-unsafe-eval'",
  // React Native for the web writes its style sheets while it runs.
  'style-src': "'self' 'unsafe-inline'",
  'img-src': "'self' data: blob: https:",
  'font-src': "'self' data:",
  // A customer's photo is read from an address of the page's own before it is uploaded.
  'connect-src': "'self' data: blob: https:",
  'frame-src': "'self' https:",
  'object-src': "'none'",
  // The picture of a receipt is drawn from a copy of the page, which names its address.
  'base-uri': "'self'",
  'form-action': "'none'",
  'frame-ancestors': "'none'",
};

const toText = (policy) =>
  Object.entries(policy)
    .map((directive) => directive.join(' '))
    .join('; ');

/** Holds markup from outside with its scripts, so it is cut off from the app's data. */
const FRAMED_PAGE_POLICY = "sandbox allow-scripts allow-forms; frame-ancestors 'self'";

/** The build names these files after their contents. Every other one keeps its name from release to release. */
const isNamedByContent = (pathname) => /[-.][0-9a-f]{32}[-.]/.test(pathname);

/** The headers that a host of the web build must send with a file. It must also compress all that is text. */
export const webHeaders = (pathname) => ({
  'cache-control': isNamedByContent(pathname) ? 'public, max-age=31536000, immutable' : 'no-cache',
  'content-security-policy': pathname === '/framed.html' ? FRAMED_PAGE_POLICY : toText(APP_POLICY),
  'x-content-type-options': 'nosniff',
});
