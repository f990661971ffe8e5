import { useState } from 'react';
import type { FormMessage } from '../../components/payments/hostedForm/readFormMessage';

type Reports = { formKind: string; hasSpoken: boolean; height?: number; validity: ReadonlyMap<string, boolean> };

const noReports = (formKind: string): Reports => ({ formKind, hasSpoken: false, validity: new Map() });

const withMessage = (known: Reports, { height, validity }: FormMessage): Reports => ({
  ...known,
  hasSpoken: true,
  height: height ?? known.height,
  validity: validity ? new Map(known.validity).set(validity.field, validity.isValid) : known.validity,
});

/** What a hosted form has told about itself. It outlives a reload, but another kind of form has other fields. */
export function useFormReports(formKind = '') {
  const [reports, setReports] = useState(() => noReports(formKind));
  if (reports.formKind !== formKind) setReports(noReports(formKind));

  return {
    hasSpoken: reports.hasSpoken,
    height: reports.height,
    fieldValidity: [...reports.validity.values()],
    note: (message: FormMessage) => setReports((known) => withMessage(known, message)),
  };
}
