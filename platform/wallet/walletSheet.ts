import { showAlert } from '../alert/showAlert';
import { buildValues } from '../build/buildValues';

/** Not in production, because real servers would reject simulated payments. */
export const hasWallet = buildValues.ENV !== 'prod';

/** The only card that the simulated wallets offer. */
export const WALLET_CARD = {
  network: 'Visa',
  lastDigits: '1111',
  givenName: 'Alex',
  familyName: 'Sample',
  street: '77 W Madison St',
  city: 'Chicago',
  state: 'IL',
  postalCode: '60602',
};

/** Rejects if the customer cancels. */
export const askToPay = (wallet: string, dollars: string | undefined) =>
  new Promise<void>((resolve, reject) => {
    if (!dollars) throw new Error(`${wallet} needs an amount`);
    showAlert(wallet, `Pay $${dollars} with ${WALLET_CARD.network} •••• ${WALLET_CARD.lastDigits}?`, [
      { text: 'Cancel', style: 'cancel', onPress: () => reject(new Error(`The customer closed ${wallet}`)) },
      { text: 'Pay', onPress: () => resolve() },
    ]);
  });
