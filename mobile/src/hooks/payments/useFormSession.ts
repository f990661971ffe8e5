import { useEventCallback } from '@corvane/ui-kit';
import { useEffect, useState } from 'react';

type SessionRequest = Promise<{ error?: unknown }> & { abort: () => void };

/** Asks for a gateway session when the screen opens, at a retry, and whenever `formKind` changes. */
export function useFormSession(request: () => SessionRequest | undefined, formKind = '') {
  const [retries, setRetries] = useState(0);
  const [answer, setAnswer] = useState<{ id: string; hasFailed: boolean }>();
  const id = `${formKind} ${retries}`;
  const start = useEventCallback(request);

  useEffect(() => {
    let isCurrent = true;
    const call = start();
    void call?.then(({ error }) => isCurrent && setAnswer({ id, hasFailed: !!error }));
    return () => {
      isCurrent = false;
      // A late answer would put the wrong form's session into the store.
      call?.abort();
    };
  }, [id, start]);

  return {
    isOpen: answer?.id === id && !answer.hasFailed,
    hasFailed: answer?.id === id && answer.hasFailed,
    retry: () => setRetries(retries + 1),
  };
}
