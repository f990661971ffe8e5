export { callNumber } from './callNumber';
