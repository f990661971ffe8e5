import { phone } from '@corvane/platform/testing';
import { act, screen } from '@testing-library/react-native';
import { BURGER, ORDER_SUBMIT_ROUTE } from './checkout';
import { openScreen } from './openScreen';
import type { App, AppOptions } from './startApp';

/** The sandbox accepts this card and `AMEX`. */
export const VISA = '4111111111111111';
export const AMEX = '378282246310005';

type Visitor = Awaited<ReturnType<typeof openScreen>>;
type PaidOrder = { payments: { type: string; details?: object }[] };

type CheckoutVisit = AppOptions & { burgers?: number; arrange?: (app: App) => unknown };

/** By default, the sample customer Alex is signed in. */
export async function openCheckoutToPay({ burgers = 1, arrange, ...visit }: CheckoutVisit) {
  const { brand = 'Mervos', signedIn = true } = visit;
  const app = await openScreen(
    'CHECKOUT',
    { showAsapTime: true },
    {
      restaurant: true,
      signedIn,
      ...visit,
      async arrange(started) {
        started.add(BURGER[brand], { quantity: burgers });
        await arrange?.(started);
      },
    },
  );
  // Nobix requires a pickup option from signed-in customers, but doesn't offer this choice to guests.
  if (brand === 'Nobix' && signedIn) await app.press('Drive-Thru');
  return app;
}

/** A list of payments for each order that the server received: `[[{ type: 'CARD', amount: 3.31 }]]`. */
export const submittedPayments = ({ sandbox }: Visitor) =>
  sandbox
    .requests(ORDER_SUBMIT_ROUTE)
    .map(({ body }) => (body as PaidOrder).payments.map(({ type, details }) => ({ type, ...details })));

/** Alerts simulate the payment sheets of Apple Pay and Google Pay. Resolves with the alerts' texts. */
export async function agreeToWalletSheet({ idle }: Visitor) {
  const sheets = phone.alerts.splice(0);
  await act(async () => {
    for (const { buttons } of sheets) buttons.at(-1)?.onPress?.();
  });
  await idle();
  return sheets.map(({ message }) => message).join();
}

/** Simulates the gateway's payment form in the open web view: `hostedForm(app).submit(VISA)`. */
export function hostedForm({ sandbox, idle }: Visitor) {
  const webView = () => {
    const view = screen.getAllByTestId('hostedForm').at(-1);
    if (!view) throw new Error('No hosted form is open');
    return view.props;
  };
  const { source, injectedJavaScript } = webView();
  const session = /session=([\w-]+)/.exec(`${source.uri} ${injectedJavaScript}`)?.[1];

  /** All messages arrive before the next render, as can happen with a real payment page. */
  async function post(messages: unknown[], url = source.uri) {
    const { onMessage } = webView();
    await act(async () => {
      for (const message of messages) onMessage({ nativeEvent: { data: JSON.stringify(message), url } });
    });
    await idle();
  }

  /** Submits a card to the sandbox. Resolves with the messages that the payment page would send to the app. */
  async function answerTo(entry: Record<string, string>): Promise<unknown[]> {
    const response = await fetch(`${sandbox.url}/gateway/forms/submit?session=${session}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ name: 'Kim Lee', postalCode: '60614', ...entry }),
    });
    return (await response.json()).messages;
  }

  return {
    post,
    answerTo,
    /** Without `number`, enters only the security code of a saved card. */
    async submit(number?: string, entry: Record<string, string> = {}) {
      const fields = number ? ['number', 'expiry', 'securityCode', 'postalCode'] : ['securityCode'];
      const reports = fields.map((emittedBy) => ({ type: 3, emittedBy, isValid: true }));
      await post([{ height: '462px' }, ...reports, ...(await answerTo({ number: number ?? '', ...entry }))]);
    },
  };
}
