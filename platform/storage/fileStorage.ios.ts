// Backups include an app's files, but not this store, which on iOS takes records of any size.
export { keyValueStorage as fileStorage } from './keyValueStorage';
