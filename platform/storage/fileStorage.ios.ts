// On iOS, use the key-value storage: backups leave it out, unlike the app's files, and its records can have any size.
export { keyValueStorage as fileStorage } from './keyValueStorage';
