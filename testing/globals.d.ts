/** Also closes the test file's previous sandbox. */
declare const startSandbox: typeof import('../sandbox').startSandbox;
declare const sandboxFetch: typeof fetch;
/** Requests that a test told the sandbox to hold don't count. */
declare const isResponsePending: () => boolean;
/** Waits in real time, even while the test has stopped the phone's timers. */
declare const wait: (milliseconds?: number) => Promise<void>;
/** Node's own, for requests to the sandbox. Node can't send React Native's, which replace the global ones. */
declare const ServerForm: { FormData: typeof FormData; Blob: typeof Blob };
/** Node's versions of globals that jest's React Native preset replaces with stubs. */
declare const nodeGlobals: Record<string, unknown>;
