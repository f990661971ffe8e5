import type { ComponentProps, ReactNode } from 'react';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { BagRemovedItem } from './BagRemovedItem';

type Props = ComponentProps<typeof BagRemovedItem> & { children: ReactNode };

export function RemovableLine({ children, ...strip }: Props) {
  const isMarked = useAppSelector((state) => select.bag.itemIdsToRemove(state).includes(strip.lineItemId));
  return isMarked ? <BagRemovedItem {...strip} /> : children;
}
