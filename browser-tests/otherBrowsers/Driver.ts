import { spawn } from 'node:child_process';

/** The keys are Firefox's names of the commands, and the values are WebKit's HTTP methods and paths. */
export const COMMANDS = {
  SetWindowRect: 'POST /window/rect',
  Navigate: 'POST /url',
  ExecuteScript: 'POST /execute/sync',
  PerformActions: 'POST /actions',
  SwitchToFrame: 'POST /frame',
  GetWindowHandle: 'GET /window',
  GetWindowHandles: 'GET /window/handles',
  SwitchToWindow: 'POST /window',
  TakeScreenshot: 'GET /screenshot',
};

/** Controls an installed Firefox or WebKit. Playwright can't, because it needs its own builds of these browsers. */
export interface Driver {
  /** Rejects with the browser's error message. */
  send: (command: keyof typeof COMMANDS, parameters?: object) => Promise<unknown>;
  /** Like the browser's Back button, skips history entries that a page has added without a press by the user. */
  goBack: () => Promise<unknown>;
  close: () => Promise<unknown>;
}

/** The program runs in the tests' time zone, and stops when this process ends. */
export function startProgram(program: string, options: string[], variables?: object) {
  const env = { ...process.env, TZ: 'UTC', ...variables };
  const child = spawn(program, options, { stdio: ['ignore', 'pipe', 'ignore'], env });
  child.stdout.resume();
  process.on('exit', () => child.kill());
  return child;
}
