import { randomUuid } from '../crypto/randomUuid';
import { siteStorage } from '../storage/siteStorage.web';

const KEY = 'deviceId';

export function readUniqueId(): string {
  const id = siteStorage.getItem(KEY) ?? randomUuid();
  siteStorage.setItem(KEY, id);
  return id;
}
