import { asPlainAmount, roundPriceToString } from '@corvane/format';
import { useState } from 'react';
import { useEventCallback } from '../hooks/useEventCallback';
import type { TipOption } from './TipOption';

/** An amount, as far as it is typed. What follows the cents doesn't count. */
const AMOUNT = /^(\d*\.?\d{0,2})\d*$/;

/** Read as one amount, "5.007.50" would be thousands. */
const TWO_SEPARATORS = /[.,].*[.,]/;

/** Nothing, or what may stand before another amount, such as "$". */
const NO_AMOUNT_YET = /^[^\p{L}\p{N}.,]*$/u;

interface CustomTip {
  tip: TipOption;
  isSelected: boolean;
  /** Gets no amount while there is none in the field. */
  onCommit: (amount: number | undefined) => void;
}

/**
 * The text of the custom cell's field. Each keystroke reports its amount, since the pay button can be pressed while the
 * field still has the cursor. `commit` reports it once more when the field is left.
 */
export function useCustomTipAmount({ tip, isSelected, onCommit }: CustomTip) {
  const [text, setText] = useState(String(Number(tip.amount) || ''));
  if (!isSelected && text) setText('');

  const acceptedPart = (content: string) => content.match(tip.regex ?? AMOUNT)?.[0];

  /** Leaves the field as it was if the new content is no amount, or mixes two, such as "25" typed into "5.00". */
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
    // Choosing another cell hides the field, which then loses the focus: that must not undo the choice.
    if (!isSelected) return;
    const amount = amountOf(text);
    if (!tip.disableCents) setText(amount === undefined ? '' : roundPriceToString(amount));
    onCommit(amount);
  });

  return { text, format, type, commit };
}
