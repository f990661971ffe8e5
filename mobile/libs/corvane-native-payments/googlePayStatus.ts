const listeners = new Set<() => void>();
let isReady = false;

/** False until Google Pay has confirmed that this phone can pay. */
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
