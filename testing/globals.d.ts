/** Starts a fresh sandbox for this test file, closing the one before. See environment.js. */
declare const startSandbox: typeof import('../sandbox').startSandbox;
declare const sandboxFetch: typeof fetch;
declare const nodeGlobals: Record<string, unknown>;
