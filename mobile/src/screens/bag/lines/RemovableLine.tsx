import { PressableOnceSeen } from '@corvane/ui-kit';
import { type ComponentProps, type ReactNode, useState } from 'react';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { BagRemovedItem, SWAP_SEEN_MS } from './BagRemovedItem';

type Props = ComponentProps<typeof BagRemovedItem> & { children: ReactNode };

/** A line's card or, while the line is marked for removal, the strip that undoes it. */
export function RemovableLine({ children, ...strip }: Props) {
  const isMarked = useAppSelector((state) => select.bag.itemIdsToRemove(state).includes(strip.lineItemId));
  const [wasMarked, setWasMarked] = useState(isMarked);
  if (isMarked && !wasMarked) setWasMarked(true);

  if (isMarked) return <BagRemovedItem {...strip} />;
  // A line that comes back has buttons where the undo was pressed.
  return <PressableOnceSeen afterMs={wasMarked ? SWAP_SEEN_MS : 0}>{children}</PressableOnceSeen>;
}
