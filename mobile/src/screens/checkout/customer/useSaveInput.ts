import { slices } from '../../../store/appStore';
import { useAppDispatch } from '../../../store/hooks';
import { customerInfoSchema } from '../../../utils/validation/customerInfoSchema';

/** Gives the handler that copies a field of the checkout form to the bag, from which the order is built. */
export function useSaveInput() {
  const dispatch = useAppDispatch();

  return (field: string, value: string) => {
    const name = customerInfoSchema.keyof().parse(field);
    dispatch(slices.bag.actions.checkoutInputChange({ name, value }));
  };
}
