export enum USER_FLOW_ERROR_TYPE {
  ORDER_AHEAD_IS_NOT_AVAILABLE = 'ORDER_AHEAD_IS_NOT_AVAILABLE',
  ITEMS_ARE_UNAVAILABLE = 'ITEMS_ARE_UNAVAILABLE',
  ITEMS_OR_MODIFIERS_ARE_FAILED = 'ITEMS_OR_MODIFIERS_ARE_FAILED',
}

/** A step of the customer's flow that cannot go on. */
export class UserFlowError extends Error {
  readonly type: USER_FLOW_ERROR_TYPE;

  constructor(type: USER_FLOW_ERROR_TYPE, message?: string) {
    super(message);
    this.name = 'UserFlowError';
    this.type = type;
  }
}
