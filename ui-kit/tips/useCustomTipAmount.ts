import { asPlainAmount, roundPriceToString } from '@corvane/format';
import { useState } from 'react';
import { useEventCallback } from '../hooks/useEventCallback';
import type { TipOption } from './TipOption';

/** An amount, or the beginning of one, such as "5.". The capturing group ends after two decimals. */
const AMOUNT = /^(\d*\.?\d{0,2})\d*$/;

/**
 * Matches "5.007.50", which results if "7.50" is pasted behind "5.00". Without this check, it would be read as 5007.50.
 */
const TWO_SEPARATORS = /[.,].*[.,]/;

/** An empty string, or only characters that can precede an amount, such as "$". */
const NO_AMOUNT_YET = /^[^\p{L}\p{N}.,]*$/u;

interface CustomTip {
  tip: TipOption;
  isSelected: boolean;
  /** Called with the typed amount, or with `undefined` if the field has none. */
  onCommit: (amount: number | undefined) => void;
}

/**
 * Manages the text of the custom tip's field. Reports the amount at each keystroke, because the customer can press the
 * pay button while the field has the focus. `commit` reports the amount again when the field loses the focus.
 */
export function useCustomTipAmount({ tip, isSelected, onCommit }: CustomTip) {
  const [text, setText] = useState(String(Number(tip.amount) || ''));
  if (!isSelected && text) setText('');

  const acceptedPart = (content: string) => content.match(tip.regex ?? AMOUNT)?.[0];

  /**
   * Returns the text that the field shows after an edit. If the edited text isn't a single amount, returns the text
   * from before the edit.
   */
  function format(content: string): string {
    if (NO_AMOUNT_YET.test(content)) return '';
    const amount = asPlainAmount(content);
    const [, typed] = (tip.disableCents ? acceptedPart(amount) : amount)?.match(AMOUNT) ?? [];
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
    onCommit(amountOf(typed));
  }

  const commit = useEventCallback(() => {
    // Do nothing if another tip has been selected. The field is hidden then and loses the focus, and reporting its
    // amount would select this tip again.
    if (!isSelected) return;
    const amount = amountOf(text);
    if (!tip.disableCents) setText(amount === undefined ? '' : roundPriceToString(amount));
    onCommit(amount);
  });

  return { text, format, type, commit };
}
