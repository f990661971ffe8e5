// Hide a warning: the library warns of Node versions below 22 when it loads, but works with this project's version.
const { warn } = console;
console.warn = () => undefined;
export const { default: Provider, interactionPolicy }: typeof import('oidc-provider') = require('oidc-provider');
console.warn = warn;
