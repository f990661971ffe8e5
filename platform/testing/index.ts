export { callsTo } from './callsTo';
export { phone } from './phone';
