/*
 * Draws the status line of a store card with the kit's `StoreStatusMessage`, taking the image
 * props from the same status text. The caller's `style` comes last, so it can override the
 * container layout.
 */
import { type AnyStyle, StoreStatusMessage } from '@corvane/ui-kit';
import { showInformativeImageInStoreStatus } from '../../../utils/hours/statusLine';

/** Shows, for example, "Closing Soon - 9:00PM". */
export function StoreStatusLine({ storeStatus, style }: { storeStatus: string; style?: AnyStyle }) {
  return (
    <StoreStatusMessage
      storeStatus={storeStatus}
      {...showInformativeImageInStoreStatus(storeStatus)}
      styles={{
        storeStatusContainer: [{ flexShrink: 1, justifyContent: 'flex-start', alignSelf: 'flex-start' }, style],
        schedule: { marginTop: 0 },
      }}
    />
  );
}
