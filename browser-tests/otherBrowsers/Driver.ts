import { spawn } from 'node:child_process';

/** WebDriver's commands that the roads use, by the names that Firefox has for them, with their paths in a session. */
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

/** A browser that can be told what to do. */
export interface Driver {
  /** Gives the command's answer, or rejects with the browser's own message. */
  send: (command: keyof typeof COMMANDS, parameters?: object) => Promise<unknown>;
  /** Does what the browser's own button does, which skips history entries that were added without a press. */
  goBack: () => Promise<unknown>;
  close: () => Promise<unknown>;
}

/** Starts a program with the roads' time zone. It ends with this process at the latest. */
export function start(program: string, options: string[], variables?: object) {
  const env = { ...process.env, TZ: 'UTC', ...variables };
  const child = spawn(program, options, { stdio: ['ignore', 'pipe', 'ignore'], env });
  child.stdout.resume();
  process.on('exit', () => child.kill());
  return child;
}
