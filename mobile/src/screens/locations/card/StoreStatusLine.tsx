import { type AnyStyle, StoreStatusMessage } from '@corvane/ui-kit';
import { showInformativeImageInStoreStatus } from '../../../utils/hours/statusLine';

/**
 * The component that says whether a restaurant is open, for example on its card. `utils` exports a type of the same
 * name.
 */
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
