import { showAlert } from '../alert/showAlert';
import { buildValues } from '../build/buildValues';

/**
 * True if the app can offer its simulated Apple Pay or Google Pay. False in production, because real servers would
 * reject simulated payments.
 */
export const hasWallet = buildValues.ENV !== 'prod';

/** The only card that the simulated Apple Pay and Google Pay offer. */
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

/** Asks the customer to confirm the payment. Resolves if the customer agrees, and rejects if they cancel. */
export const askToPay = (wallet: string, dollars: string | undefined) =>
  new Promise<void>((resolve, reject) => {
    if (!dollars) throw new Error(`${wallet} needs an amount`);
    showAlert(wallet, `Pay $${dollars} with ${WALLET_CARD.network} •••• ${WALLET_CARD.lastDigits}?`, [
      { text: 'Cancel', style: 'cancel', onPress: () => reject(new Error(`The customer closed ${wallet}`)) },
      { text: 'Pay', onPress: () => resolve() },
    ]);
  });
