import { phone } from '@corvane/platform/testing';
import { act, screen } from '@testing-library/react-native';
import { BURGER, SUBMIT } from './checkout';
import { openScreen } from './openScreen';
import type { App, AppOptions } from './startApp';

export const VISA = '4111111111111111';
export const AMEX = '378282246310005';

type Visitor = Awaited<ReturnType<typeof openScreen>>;
type PaidOrder = { payments: { type: string; details?: object }[] };

type CheckoutVisit = AppOptions & { burgers?: number; arrange?: (app: App) => unknown };

/** Checkout with burgers in the bag, ready to be paid. Alex is signed in unless the visit says otherwise. */
export async function openCheckout({ burgers = 1, arrange, ...visit }: CheckoutVisit) {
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
  if (brand === 'Nobix' && signedIn) await app.press('Drive-Thru');
  return app;
}

/** The payments of each submission that the server got, with the type and the details in one record. */
export const submittedPayments = ({ sandbox }: Visitor) =>
  sandbox
    .requests(SUBMIT)
    .map(({ body }) => (body as PaidOrder).payments.map(({ type, details }) => ({ type, ...details })));

/** Agrees to every open sheet of the phone's wallet, and gives what they asked. */
export async function agreeToWalletSheet({ idle }: Visitor) {
  const sheets = phone.alerts.splice(0);
  await act(async () => {
    for (const { buttons } of sheets) buttons.at(-1)?.onPress?.();
  });
  await idle();
  return sheets.map(({ message }) => message).join();
}

/** The hosted form in front. A test has no browser, so it plays the page's part against the sandbox's gateway. */
export function hostedForm({ sandbox, idle }: Visitor) {
  const webView = () => {
    const view = screen.getAllByTestId('hostedForm').at(-1);
    if (!view) throw new Error('No hosted form is open');
    return view.props;
  };
  const { source, injectedJavaScript } = webView();
  const session = /session=([\w-]+)/.exec(`${source.uri} ${injectedJavaScript}`)?.[1];

  /** All messages arrive before the next render, as a page's do. */
  async function post(messages: unknown[], url = source.uri) {
    const { onMessage } = webView();
    await act(async () => {
      for (const message of messages) onMessage({ nativeEvent: { data: JSON.stringify(message), url } });
    });
    await idle();
  }

  /** What the page would post after its button was pressed. */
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
    /**
     * Fills in every field and sends the form right after the last digit. Without a number it gives a saved card's
     * security code.
     */
    async submit(number?: string, entry: Record<string, string> = {}) {
      const fields = number ? ['number', 'expiry', 'securityCode', 'postalCode'] : ['securityCode'];
      const reports = fields.map((emittedBy) => ({ type: 3, emittedBy, isValid: true }));
      await post([{ height: '462px' }, ...reports, ...(await answerTo({ number: number ?? '', ...entry }))]);
    },
  };
}
