/** Starts a fresh sandbox for this test file, closing the one before. See environment.js. */
declare const startSandbox: typeof import('../sandbox').startSandbox;
declare const sandboxFetch: typeof fetch;
/** Whether a request is open that the sandbox has not been told to hold. */
declare const isAnswerOnItsWay: () => boolean;
declare const nodeGlobals: Record<string, unknown>;
