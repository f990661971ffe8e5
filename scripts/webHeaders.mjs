/** Requests may go to all https hosts, because builds for different servers share this policy. */
const APP_POLICY = {
  'default-src': "'self'",
  // Some browsers need WebAssembly to read the codes that the camera sees.
  'script-src': "'self' 'wasm-unsafe-eval'",
  // react-native-web creates its style sheets at runtime.
  'style-src': "'self' 'unsafe-inline'",
  'img-src': "'self' data: blob: https:",
  'font-src': "'self' data:",
  // The app reads the customer's photo from a `blob:` or `data:` URL.
  'connect-src': "'self' data: blob: https:",
  'frame-src': "'self' https:",
  'object-src': "'none'",
  // html2canvas adds a `<base>` element when it makes a picture of a receipt.
  'base-uri': "'self'",
  'form-action': "'none'",
  'frame-ancestors': "'none'",
};

const toText = (policy) =>
  Object.entries(policy)
    .map((directive) => directive.join(' '))
    .join('; ');

/** For HTML of other sites. `sandbox` keeps its scripts away from the app's data. */
const FRAMED_PAGE_POLICY = "sandbox allow-scripts allow-forms; frame-ancestors 'self'";

/** Browsers can cache a file with a hash in its name forever. */
const isNamedByContent = (pathname) => /[-.][0-9a-f]{32}[-.]/.test(pathname);

/** The server must also compress text files, or the app loads slowly. */
export const webHeaders = (pathname) => ({
  'cache-control': isNamedByContent(pathname) ? 'public, max-age=31536000, immutable' : 'no-cache',
  'content-security-policy': pathname === '/framed.html' ? FRAMED_PAGE_POLICY : toText(APP_POLICY),
  'x-content-type-options': 'nosniff',
});
