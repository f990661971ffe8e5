import { randomUuid } from '../crypto/randomUuid';
import { siteStorage, writeIfPossible } from '../storage/siteStorage.web';

const KEY = 'deviceId';

/** Creates the id at the first start. */
export function readUniqueId(): string {
  const id = siteStorage.getItem(KEY) ?? randomUuid();
  writeIfPossible(siteStorage, KEY, id);
  return id;
}
