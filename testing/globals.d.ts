/** Starts a new sandbox for this test file, and closes the previous one. */
declare const startSandbox: typeof import('../sandbox').startSandbox;
declare const sandboxFetch: typeof fetch;
/** True while the sandbox has a request to answer. Requests that a test told it to hold don't count. */
declare const isResponsePending: () => boolean;
/** Waits in real time, even while the test has stopped the phone's timers. */
declare const wait: (milliseconds?: number) => Promise<void>;
/**
 * Node's `FormData` and `Blob`, for requests to the sandbox. Tests replace the global ones by React Native's, which
 * Node can't send.
 */
declare const ServerForm: { FormData: typeof FormData; Blob: typeof Blob };
/** Node's versions of globals that jest's React Native preset replaces with stubs. */
declare const nodeGlobals: Record<string, unknown>;
