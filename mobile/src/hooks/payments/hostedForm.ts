import { useEventCallback } from '@corvane/ui-kit';
import { useEffect, useState } from 'react';
import type { FormMessage } from '../../components/payments/hostedForm/readFormMessage';

type Reports = { formKind: string; hasSpoken: boolean; height?: number; validity: ReadonlyMap<string, boolean> };

const noReports = (formKind: string): Reports => ({ formKind, hasSpoken: false, validity: new Map() });

const withMessage = (known: Reports, { height, validity }: FormMessage): Reports => ({
  ...known,
  hasSpoken: true,
  height: height ?? known.height,
  validity: validity ? new Map(known.validity).set(validity.field, validity.isValid) : known.validity,
});

/** Collects what the payment gateway's card form reports about itself, such as its height. */
export function useHostedFormState(formKind = '') {
  const [reports, setReports] = useState(() => noReports(formKind));
  // Another kind of form has other fields, so delete what the previous form has reported, such as its height.
  if (reports.formKind !== formKind) setReports(noReports(formKind));

  return {
    hasSpoken: reports.hasSpoken,
    height: reports.height,
    fieldValidity: [...reports.validity.values()],
    note: (message: FormMessage) => setReports((known) => withMessage(known, message)),
  };
}

type SessionRequest = Promise<{ error?: unknown }> & { abort: () => void };

/** Requests a new session after `retry`, and when `formKind` changes. */
export function useHostedFormSession(request: () => SessionRequest | undefined, formKind = '') {
  const [retries, setRetries] = useState(0);
  const [result, setResult] = useState<{ id: string; error?: unknown }>();
  const id = `${formKind} ${retries}`;
  const start = useEventCallback(request);

  useEffect(() => {
    let isCurrent = true;
    const call = start();
    void call?.then(({ error }) => isCurrent && setResult({ id, error }));
    return () => {
      isCurrent = false;
      // Abort the call, because its late response could replace the session of the next form.
      call?.abort();
    };
  }, [id, start]);

  const error = result?.id === id ? result.error : undefined;
  return {
    id,
    isOpen: result?.id === id && !error,
    hasFailed: !!error,
    error,
    retry: () => setRetries(retries + 1),
  };
}
