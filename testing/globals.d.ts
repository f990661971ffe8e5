/** Starts a fresh sandbox for this test file, closing the one before. See environment.js. */
declare const startSandbox: typeof import('../sandbox').startSandbox;
declare const sandboxFetch: typeof fetch;
/** Whether a request is open that the sandbox has not been told to hold. */
declare const isAnswerOnItsWay: () => boolean;
/** For a test's own waits: the phone's timers may stand still. */
declare const wait: (milliseconds?: number) => Promise<void>;
/** Node's, for the sandbox. The phone's own hold no more than a description. */
declare const ServerForm: { FormData: typeof FormData; Blob: typeof Blob };
declare const nodeGlobals: Record<string, unknown>;
