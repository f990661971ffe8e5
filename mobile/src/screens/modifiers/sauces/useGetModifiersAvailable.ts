import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

/** True if at least one of `items` has modifiers of its own. Despite the name, sold-out ones count, too. */
export function useGetModifiersAvailable(items?: readonly { modifierProductId: string }[]): boolean | undefined {
  const products = useAppSelector(select.menu.products);
  return items?.some(({ modifierProductId }) => products[modifierProductId]?.modifiers?.length);
}
