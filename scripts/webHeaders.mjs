/**
 * The app's content security policy. It allows requests to all https hosts, because builds for different servers share
 * this policy.
 */
const APP_POLICY = {
  'default-src': "'self'",
  // Allow WebAssembly, because some browsers need it to read the QR codes and barcodes that the camera sees.
  'script-src': "'self' 'wasm-unsafe-eval'",
  // Allow inline styles, because react-native-web creates its style sheets at runtime.
  'style-src': "'self' 'unsafe-inline'",
  'img-src': "'self' data: blob: https:",
  'font-src': "'self' data:",
  // Allow `blob:` and `data:` URLs. The app reads the customer's photo from such a URL before it uploads the photo.
  'connect-src': "'self' data: blob: https:",
  'frame-src': "'self' https:",
  'object-src': "'none'",
  // Allow `<base>` elements with this site's URLs. html2canvas adds a `<base>` element when it makes a picture of a
  // receipt.
  'base-uri': "'self'",
  'form-action': "'none'",
  'frame-ancestors': "'none'",
};

const toText = (policy) =>
  Object.entries(policy)
    .map((directive) => directive.join(' '))
    .join('; ');

/**
 * The content security policy of framed.html, which shows HTML of other sites. The directive `sandbox` keeps the
 * scripts in this HTML away from the app's data.
 */
const FRAMED_PAGE_POLICY = "sandbox allow-scripts allow-forms; frame-ancestors 'self'";

/** True if the file's name contains a hash of its content. Browsers can cache such a file forever. */
const isNamedByContent = (pathname) => /[-.][0-9a-f]{32}[-.]/.test(pathname);

/**
 * Returns the HTTP headers that a web server must send with the file at `pathname`. The server must also compress text
 * files, or the app loads slowly.
 */
export const webHeaders = (pathname) => ({
  'cache-control': isNamedByContent(pathname) ? 'public, max-age=31536000, immutable' : 'no-cache',
  'content-security-policy': pathname === '/framed.html' ? FRAMED_PAGE_POLICY : toText(APP_POLICY),
  'x-content-type-options': 'nosniff',
});
