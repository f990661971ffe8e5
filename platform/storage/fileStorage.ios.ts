// On iOS, the key-value storage has no size limit, and isn't copied into backups, as files are.
export { keyValueStorage as fileStorage } from './keyValueStorage';
