import { createCatalog } from './catalog/catalog';
import { createClock } from './clock';
import { createFlags } from './flags/flags';
import { createFaults } from './http/faults';
import { createAccounts } from './identity/accounts';

export type World = ReturnType<typeof createWorld>;

/** Everything that one sandbox holds. Routes get it as an argument, tests as the result of `startSandbox`. */
export function createWorld(url: string, now?: string | number) {
  const clock = createClock(now);
  return {
    url,
    clock,
    faults: createFaults(),
    flags: createFlags(),
    accounts: createAccounts(),
    catalog: createCatalog(url, clock),
  };
}
