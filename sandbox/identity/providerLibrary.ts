// While it loads, the library warns of any Node before 22. It works with the one that this project asks for.
const { warn } = console;
console.warn = () => undefined;
export const { default: Provider, interactionPolicy }: typeof import('oidc-provider') = require('oidc-provider');
console.warn = warn;
