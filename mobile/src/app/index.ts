export { KETCH_OPTIONS } from '../analytics/consent';
export * from '../hooks/session/useSession';
export { KetchProvider } from './consent/KetchProvider';
export { SessionProvider } from './session/SessionProvider';
