/*
 * Lets the customer pick a saved card from a drop-down that knows only names. Names and cards
 * share their positions, which is how a picked name is turned back into a card.
 */
import type { PaymentCard } from '@corvane/core';
import { Dropdown, Label } from '@corvane/ui-kit';
import { t } from '../../../../locales/t';
import { getMaskedNameForCard } from '../../../../utils/payment/savedCards';

type Props = { cards: readonly PaymentCard[]; chosen: PaymentCard; onChoose: (card: PaymentCard) => void };

/** The drop-down needs unique names, so a repeated name gets a number such as "(2)". */
function distinctNames(cards: readonly PaymentCard[]): string[] {
  const names = cards.map((card) => getMaskedNameForCard(card) ?? '');
  // Three cards named "A" become "A", "A (2)" and "A (3)".
  return names.map((name, position) => {
    const earlier = names.slice(0, position).filter((other) => other === name).length;
    return earlier === 0 ? name : `${name} (${earlier + 1})`;
  });
}

export function SavedCardSelector({ cards, chosen, onChoose }: Props) {
  const names = distinctNames(cards);

  // `indexOf` compares by reference, so `chosen` must be an object from `cards`. An unknown name
  // keeps the current card.
  return (
    <>
      <Label label={t('checkout.cardName')} testID="PaymentSelectorLabel" />
      <Dropdown
        title={t('checkout.cardName')}
        dataset={names}
        value={names[cards.indexOf(chosen)]}
        onChange={(name) => onChoose(cards[names.indexOf(name)] ?? chosen)}
      />
    </>
  );
}
