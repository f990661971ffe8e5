import { act, screen } from '@testing-library/react-native';
import { priceBag } from './checkout';
import type { App } from './startApp';

export const mainButton = () => screen.getByTestId(/^PDP .+ - \$/);

export const priceOnButton = () => Number(/\$([\d.]+)/.exec(mainButton().props.testID)?.[1]);

/** What the back end asks for the food in the bag. */
export async function chargedForBag(app: App): Promise<number | undefined> {
  const { data, error } = await act(() => priceBag(app));
  if (error) throw new Error(`The bag was not priced: ${JSON.stringify(error)}`);
  return data?.subTotal;
}

/** The ids of the modifiers that a line or a combo's item is ordered with. */
export const modifiersOf = (line?: { modifierGroups?: { modifiers?: { productId: string; quantity: number }[] }[] }) =>
  (line?.modifierGroups ?? [])
    .flatMap(({ modifiers = [] }) => modifiers)
    .flatMap(({ productId, quantity }) => (quantity > 0 ? productId : []))
    .sort();
