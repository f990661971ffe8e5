import { useState } from 'react';
import type { FormMessage } from '../../components/payments/hostedForm/readFormMessage';

/** What a hosted form has told about itself so far. It outlives a reload of the form. */
export function useFormReports() {
  const [hasSpoken, setHasSpoken] = useState(false);
  const [height, setHeight] = useState<number>();
  const [validity, setValidity] = useState<Record<string, boolean>>({});

  function note(message: FormMessage) {
    setHasSpoken(true);
    if (message.height !== undefined) setHeight(message.height);
    const report = message.validity;
    if (report) setValidity((known) => withReport(known, report.field, report.isValid));
  }

  return { hasSpoken, height, fieldValidity: Object.values(validity), note };
}

const withReport = (known: Record<string, boolean>, field: string, isValid: boolean) => ({ ...known, [field]: isValid });
