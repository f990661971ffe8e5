import { roundPriceToString } from '@corvane/format';
import { useState } from 'react';
import { useEventCallback } from '../hooks/useEventCallback';
import type { TipOption } from './TipOption';

const DECIMAL_NUMBER = /^[0-9]*\.?[0-9]*$/;

interface CustomTip {
  tip: TipOption;
  isSelected: boolean;
  defaultAmount?: number | string;
  onCommit: (amount: number) => void;
}

/**
 * The text of the custom cell's field. Each keystroke reports its amount, since the pay button can be pressed while the
 * field still has the cursor. `commit` reports it once more when the field is left.
 */
export function useCustomTipAmount({ tip, isSelected, defaultAmount, onCommit }: CustomTip) {
  const [text, setText] = useState(Number(tip.amount) ? String(tip.amount) : undefined);
  if (!isSelected && text !== undefined) setText(undefined);

  const shownText = text ?? String(defaultAmount ?? '');
  const acceptedPart = (content: string) => content.match(tip.regex ?? DECIMAL_NUMBER)?.[0];

  function type(newContent: string) {
    // A default amount is no more than a hint, also for who has placed the cursor behind it.
    const behindDefault = text === undefined && newContent.startsWith(shownText) && newContent.slice(shownText.length);
    const content = behindDefault || newContent;
    const typed = tip.disableCents && content ? (acceptedPart(content) ?? text) : content;
    setText(typed);
    onCommit(Number(roundPriceToString(Number(acceptedPart(typed ?? '')) || 0)));
  }

  const commit = useEventCallback(() => {
    // Choosing another cell hides the field, which then loses the focus: that must not undo the choice.
    if (!isSelected) return;
    if (tip.disableCents) return onCommit(Number(shownText) || 0);

    const amount = text === undefined ? defaultAmount : acceptedPart(text);
    const amountText = roundPriceToString(Number(amount));
    setText(amountText);
    onCommit(Number(amountText));
  });

  return { shownText, isTyped: Boolean(text), type, commit };
}
