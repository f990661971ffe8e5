/** -1 not asked yet, 0 denied, 1 authorised. */
export type PushStatus = -1 | 0 | 1;

export type PushPermission = {
  /** Never asks. */
  status(): Promise<PushStatus>;
  request(): Promise<PushStatus>;
};
