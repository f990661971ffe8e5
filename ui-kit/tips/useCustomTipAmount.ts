import { asPlainAmount, roundPriceToString } from '@corvane/format';
import { useState } from 'react';
import { useEventCallback } from '../hooks/useEventCallback';
import type { TipOption } from './TipOption';

/**
 * Matches an amount, even an incomplete amount such as "5.". The capture group has at most two decimals: "5.12" for
 * "5.129".
 */
const AMOUNT = /^(\d*\.?\d{0,2})\d*$/;

const TWO_SEPARATORS = /[.,].*[.,]/;

/** Matches a text in which no amount has begun: an empty string, or only symbols such as "$". */
const NO_AMOUNT_YET = /^[^\p{L}\p{N}.,]*$/u;

interface CustomTip {
  tip: TipOption;
  isSelected: boolean;
  /**
   * Called when the customer edits the amount, or leaves the field while this tip is selected. The amount is
   * `undefined` if the field is empty.
   */
  onCommit: (amount: number | undefined) => void;
}

/**
 * Returns the text and the handlers of the field for a custom tip. Call `commit` on blur, to report the final amount.
 */
export function useCustomTipAmount({ tip, isSelected, onCommit }: CustomTip) {
  const [text, setText] = useState(String(Number(tip.amount) || ''));
  if (!isSelected && text) setText('');

  const acceptedPart = (content: string) => content.match(tip.regex ?? AMOUNT)?.[0];

  /** Returns the text that the field shows after an edit. If the input is invalid, returns the previous text. */
  function format(content: string): string {
    if (NO_AMOUNT_YET.test(content)) return '';
    const amount = asPlainAmount(content);
    const [, typed] = (tip.disableCents ? acceptedPart(amount) : amount)?.match(AMOUNT) ?? [];
    // Reject "5.007.50", the result of pasting "7.50" after "5.00". Otherwise, the amount would be 5007.50. In an empty
    // field, accept two separators, such as in "1,234.50".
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
    // Report the amount at each change, not only on blur. Customers can press the pay button without leaving the field.
    onCommit(amountOf(typed));
  }

  const commit = useEventCallback(() => {
    // If another tip has been selected, don't report the amount, because that would select this tip again.
    if (!isSelected) return;
    const amount = amountOf(text);
    if (!tip.disableCents) setText(amount === undefined ? '' : roundPriceToString(amount));
    onCommit(amount);
  });

  return { text, format, type, commit };
}
