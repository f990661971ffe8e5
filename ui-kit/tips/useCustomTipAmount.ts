import { asPlainAmount, roundPriceToString } from '@corvane/format';
import { useState } from 'react';
import { useEventCallback } from '../hooks/useEventCallback';
import type { TipOption } from './TipOption';

/** Also matches an incomplete amount, such as "5.". The group has at most two decimals: "5.12" for "5.129". */
const AMOUNT = /^(\d*\.?\d{0,2})\d*$/;

const TWO_SEPARATORS = /[.,].*[.,]/;

/** An empty string, or only symbols such as "$". */
const NO_AMOUNT_YET = /^[^\p{L}\p{N}.,]*$/u;

interface CustomTip {
  tip: TipOption;
  isSelected: boolean;
  /** Called at each edit, and on blur while this tip is selected. `undefined` means an empty field. */
  onCommit: (amount: number | undefined) => void;
}

/** On blur, call `commit`, which reports the amount and completes its text, for example "5" to "5.00". */
export function useCustomTipAmount({ tip, isSelected, onCommit }: CustomTip) {
  const [text, setText] = useState(String(Number(tip.amount) || ''));
  if (!isSelected && text) setText('');

  const acceptedPart = (content: string) => content.match(tip.regex ?? AMOUNT)?.[0];

  /** Returns what the field shows after an edit. Invalid input changes nothing. */
  function format(content: string): string {
    if (NO_AMOUNT_YET.test(content)) return '';
    const amount = asPlainAmount(content);
    const [, typed] = (tip.disableCents ? acceptedPart(amount) : amount)?.match(AMOUNT) ?? [];
    // Ignore "7.50" pasted after "5.00", which would become 5007.50. In an empty field, "1,234.50" is fine.
    const isMixed = text && (TWO_SEPARATORS.test(content) || typed !== amount);
    return typed && !isMixed ? typed : text;
  }

  function amountOf(typed: string): number | undefined {
    const amount = Number.parseFloat(acceptedPart(typed) ?? '');
    return Number.isNaN(amount) ? undefined : amount;
  }

  function type(typed: string) {
    if (typed === text) return;
    setText(typed);
    // At each edit, because customers can press the pay button without leaving the field.
    onCommit(amountOf(typed));
  }

  const commit = useEventCallback(() => {
    // If another tip has been selected, a report would select this one again.
    if (!isSelected) return;
    const amount = amountOf(text);
    if (!tip.disableCents) setText(amount === undefined ? '' : roundPriceToString(amount));
    onCommit(amount);
  });

  return { text, format, type, commit };
}
