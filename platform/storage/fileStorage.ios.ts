// On iOS, use the key-value storage: it has no size limit, and unlike files, it isn't copied into backups.
export { keyValueStorage as fileStorage } from './keyValueStorage';
