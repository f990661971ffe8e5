import { act, screen } from '@testing-library/react-native';
import { priceBag } from './checkout';
import type { App } from './startApp';

/** Such as "Add to Bag". Doesn't find Nobix's button for combos, whose test id begins with "Combo". */
export const mainButton = () => screen.getByTestId(/^PDP .+ - \$/);

/** In dollars. */
export const priceOnButton = () => Number(/\$([\d.]+)/.exec(mainButton().props.testID)?.[1]);

/** The bag's subtotal from the back end: the price before offers, tax and fees. */
export async function fetchBagPrice(app: App): Promise<number | undefined> {
  const { data, error } = await act(() => priceBag(app));
  if (error) throw new Error(`The bag was not priced: ${JSON.stringify(error)}`);
  return data?.subTotal;
}

export const modifiersOf = (line?: { modifierGroups?: { modifiers?: { productId: string; quantity: number }[] }[] }) =>
  (line?.modifierGroups ?? [])
    .flatMap(({ modifiers = [] }) => modifiers)
    .flatMap(({ productId, quantity }) => (quantity > 0 ? productId : []))
    .sort();
