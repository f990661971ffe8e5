const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env.js');
const tsx = require('tsx/cjs/api');
const { DEFAULT_SANDBOX_URL } = require('../mobile/build/buildKeys');
const { installTimers } = require('./timers');
require('./compileOnce');

let sandboxPackage;

// Hides a warning of the identity provider's library, which works on Node 20 but recommends a newer version.
function loadSandbox() {
  const { warn } = console;
  console.warn = (...args) => String(args[0]).includes('Unsupported runtime') || warn(...args);
  try {
    // With a fixed namespace, tsx can reuse its compiled files. `tsx.require` would use the current time.
    return tsx.register({ namespace: 'sandbox' }).require('../sandbox/index.ts', __filename);
  } finally {
    console.warn = warn;
  }
}

/** The sandbox runs outside jest's module registry. `sandboxFetch` replaces its default port by the actual one. */
module.exports = class extends ReactNativeEnvironment {
  constructor(...args) {
    super(...args);
    this.stopTimers = installTimers(this.global);
    let openRequests = 0;
    this.global.startSandbox = async (options) => {
      await this.sandbox?.close();
      sandboxPackage ??= loadSandbox();
      this.sandbox = await sandboxPackage.startSandbox(options);
      return this.sandbox;
    };
    this.global.sandboxFetch = async (input, init) => {
      const request = new Request(input, init);
      if (!this.sandbox) throw new TypeError('Network request failed: this test has not started the sandbox');
      const { method, headers, signal, redirect } = request;
      const body = request.body ? await request.arrayBuffer() : undefined;
      const url = request.url.replace(`${DEFAULT_SANDBOX_URL}/`, `${this.sandbox.url}/`);
      if (!url.startsWith(this.sandbox.url)) throw new TypeError('Network request failed: not the sandbox');
      openRequests++;
      return fetch(url, { method, headers, signal, redirect, body }).finally(() => openRequests--);
    };
    this.global.isResponsePending = () => openRequests > (this.sandbox?.faults.heldCount() ?? 0);
    this.global.wait = (milliseconds = 0) => new Promise((resolve) => setTimeout(resolve, milliseconds));
    this.global.ServerForm = { FormData, Blob };
    this.global.nodeGlobals = {
      URL,
      URLSearchParams,
      TextDecoder,
      structuredClone,
    };
  }

  async teardown() {
    await this.sandbox?.close();
    this.stopTimers();
    await super.teardown();
  }
};
