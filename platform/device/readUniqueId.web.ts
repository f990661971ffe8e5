import { randomUuid } from '../crypto/randomUuid';
import { siteStorage, writeIfPossible } from '../storage/siteStorage.web';

const KEY = 'deviceId';

/** Returns the random id that stands for this browser. Creates it at the first start. */
export function readUniqueId(): string {
  const id = siteStorage.getItem(KEY) ?? randomUuid();
  writeIfPossible(siteStorage, KEY, id);
  return id;
}
