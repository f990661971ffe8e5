import { showAlert } from '../alert/showAlert';
import { buildValues } from '../build/buildValues';

/** Only the sandbox accepts the stand-ins' tokens, so a production build must not offer them. */
export const hasWallet = buildValues.ENV !== 'prod';

/** The one card in the wallet. */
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

/** Resolves when the customer agrees to pay; rejects when they close the sheet. */
export const askToPay = (wallet: string, dollars: string | undefined) =>
  new Promise<void>((resolve, reject) => {
    if (!dollars) throw new Error(`${wallet} needs an amount`);
    showAlert(wallet, `Pay $${dollars} with ${WALLET_CARD.network} •••• ${WALLET_CARD.lastDigits}?`, [
      { text: 'Cancel', style: 'cancel', onPress: () => reject(new Error(`The customer closed ${wallet}`)) },
      { text: 'Pay', onPress: () => resolve() },
    ]);
  });
