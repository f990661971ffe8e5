export { EOfferType, EOrderOption, EOrderStatuses } from '@corvane/core/domain';
export { type Sandbox, startSandbox } from './startSandbox';
