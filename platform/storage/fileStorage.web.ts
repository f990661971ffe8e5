export { keyValueStorage as fileStorage } from './keyValueStorage';
