import { randomUuid } from '../crypto/randomUuid';

const KEY = 'deviceId';

export function readUniqueId(): string {
  const id = localStorage.getItem(KEY) ?? randomUuid();
  localStorage.setItem(KEY, id);
  return id;
}
