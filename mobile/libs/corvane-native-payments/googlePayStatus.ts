const listeners = new Set<() => void>();
let isReady = false;

/** True if this phone can pay with Google Pay. It is false until Google Pay has responded. */
export const googlePayStatus = {
  get: () => isReady,
  set(answer: boolean): void {
    isReady = answer;
    for (const listener of listeners) listener();
  },
  subscribe(listener: () => void): () => void {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
