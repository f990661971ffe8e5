import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

/**
 * True if at least one of `items` has modifiers of its own. Despite the name, doesn't check whether anything is sold
 * out.
 */
export function useGetModifiersAvailable(items?: readonly { modifierProductId: string }[]): boolean | undefined {
  const products = useAppSelector(select.menu.products);
  return items?.some(({ modifierProductId }) => products[modifierProductId]?.modifiers?.length);
}
