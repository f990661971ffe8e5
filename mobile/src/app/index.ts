export { KETCH_OPTIONS } from '@corvane/core';
export * from '../hooks/session/useSession';
export { KetchProvider } from './consent/KetchProvider';
export { SessionProvider } from './session/SessionProvider';
