import type { Sandbox } from '@corvane/sandbox';
import type { BrowserContext, ElementHandle, Page } from '@playwright/test';
import type { Chance } from '../../testing/chance';
import type { ShownOrder } from './approvedOrder';
import { lookAtScreen } from './lookAtScreen';

/** One customer's time with the app. */
export type Visit = {
  page: Page;
  context: BrowserContext;
  sandbox: Sandbox;
  chance: Chance;
  /** What was done and what happened, oldest first. */
  steps: string[];
  /** What checkout showed at the last two presses on a pay button, the latest first. */
  approvals: ShownOrder[];
};

export type Seen = Awaited<ReturnType<typeof look>>;

/** A phone would have the app without the network. */
export async function startApp({ page, context }: Visit) {
  await context.setOffline(false);
  await page.goto('/');
}

export async function look(visit: Visit) {
  const { page, sandbox } = visit;
  if (page.url() === 'about:blank') await startApp(visit);
  const view = await page.evaluateHandle(lookAtScreen);
  const { now, ...seen } = await view.evaluate(({ controls: _, fields: __, ...rest }) => rest);
  sandbox.clock.set(now);

  async function elementAt(kind: 'controls' | 'fields', index: number) {
    const element = await view.evaluateHandle((seen, [kind, index]) => seen[kind][index], [kind, index] as const);
    return element.asElement() as ElementHandle;
  }
  return { ...seen, elementAt };
}

const MINUTE = 60_000;

export async function letTimePass({ page, sandbox }: Visit, minutes: number) {
  sandbox.clock.advance(minutes * MINUTE);
  await page.clock.fastForward(minutes * MINUTE);
}

/** The network comes back, and whatever was held arrives. */
export async function endTroubles({ context, sandbox }: Visit) {
  sandbox.faults.clear();
  await context.setOffline(false);
}
