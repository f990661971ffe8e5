import { showAlert } from '../alert/showAlert';
import { buildValues } from '../build/buildValues';

/**
 * False in production builds, which must not offer the stand-ins for Apple Pay and Google Pay: only the sandbox accepts
 * their tokens.
 */
export const hasWallet = buildValues.ENV !== 'prod';

/** The only card that the stand-ins for Apple Pay and Google Pay offer. */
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

/** Shows the question whether to pay. Resolves if the customer agrees, and rejects if they cancel. */
export const askToPay = (wallet: string, dollars: string | undefined) =>
  new Promise<void>((resolve, reject) => {
    if (!dollars) throw new Error(`${wallet} needs an amount`);
    showAlert(wallet, `Pay $${dollars} with ${WALLET_CARD.network} •••• ${WALLET_CARD.lastDigits}?`, [
      { text: 'Cancel', style: 'cancel', onPress: () => reject(new Error(`The customer closed ${wallet}`)) },
      { text: 'Pay', onPress: () => resolve() },
    ]);
  });
