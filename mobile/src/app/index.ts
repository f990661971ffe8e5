export { KETCH_OPTIONS } from '../analytics/consent';
export { KetchProvider } from './consent/KetchProvider';
export * from './session/SessionContext';
export { SessionProvider } from './session/SessionProvider';
