import { asPlainAmount, roundPriceToString } from '@corvane/format';
import { useState } from 'react';
import { useEventCallback } from '../hooks/useEventCallback';
import type { TipOption } from './TipOption';

/** A complete or incomplete amount. Digits after the cents are ignored. */
const AMOUNT = /^(\d*\.?\d{0,2})\d*$/;

/** Two decimal separators. Without this check, "5.007.50" would be read as five thousand. */
const TWO_SEPARATORS = /[.,].*[.,]/;

/** An empty string, or only characters that can precede an amount, such as "$". */
const NO_AMOUNT_YET = /^[^\p{L}\p{N}.,]*$/u;

interface CustomTip {
  tip: TipOption;
  isSelected: boolean;
  /** Called with `undefined` if the field has no amount. */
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
   * Returns the new text of the field. Returns the old text if the new one is no amount, or mixes two amounts, such as
   * "25" typed into "5.00".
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
