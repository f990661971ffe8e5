import { act, screen } from '@testing-library/react-native';
import { priceBag } from './checkout';
import type { App } from './startApp';

/**
 * Returns the button with the price on a product's page, such as "Add to Bag". Doesn't find Nobix's button for combos,
 * whose test id begins with "Combo".
 */
export const mainButton = () => screen.getByTestId(/^PDP .+ - \$/);

/** Returns the price on the page's main button, in dollars. */
export const priceOnButton = () => Number(/\$([\d.]+)/.exec(mainButton().props.testID)?.[1]);

/** Resolves with the bag's subtotal from the back end: the price before offers, tax and fees. */
export async function fetchBagPrice(app: App): Promise<number | undefined> {
  const { data, error } = await act(() => priceBag(app));
  if (error) throw new Error(`The bag was not priced: ${JSON.stringify(error)}`);
  return data?.subTotal;
}

/** The ids of the selected modifiers of a bag line, or of an item in a combo. */
export const modifiersOf = (line?: { modifierGroups?: { modifiers?: { productId: string; quantity: number }[] }[] }) =>
  (line?.modifierGroups ?? [])
    .flatMap(({ modifiers = [] }) => modifiers)
    .flatMap(({ productId, quantity }) => (quantity > 0 ? productId : []))
    .sort();
