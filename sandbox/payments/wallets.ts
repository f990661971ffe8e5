import type { Clock } from '../clock';
import { perAccount } from '../customers/perAccount';
import { type BankCard, masked, SAVED_CARDS } from './sampleCards';

type CardDetails = { token: string; nickname: string; preferred: boolean; nameOnCard: string; postalCode: string };

export type SavedCard = ReturnType<typeof savedCard>;

export const savedCard = ({ number, network }: BankCard, details: CardDetails, now: number) => ({
  ...details,
  cardType: network,
  maskedCardNumber: masked(number),
  expiryMonth: 12,
  expiryYear: new Date(now).getUTCFullYear() + 3,
});

export function createWallets(clock: Clock) {
  const cardsOf = perAccount(({ firstName, lastName }, isSample) => {
    const holder = { nameOnCard: `${firstName} ${lastName}`, postalCode: '60614' };
    return (isSample ? SAVED_CARDS : []).map(({ card, ...details }, index) =>
      savedCard(card, { ...details, ...holder, preferred: index === 0 }, clock.now()),
    );
  });
  return { cardsOf };
}
