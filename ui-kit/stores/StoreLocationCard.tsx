/*
 * Merges the theme's props and styles with the card's own, obtains a status through a render-prop
 * component, and passes everything to the body.
 */
import { composeStyles } from '../styles/composeStyles';
import { StoreLocationCardBody } from './StoreLocationCardBody';
import type { StoreLocationCardProps, StoreStatusConsumerProps } from './StoreLocationCardProps';
import { useStoreLocationCardConfig } from './storeLocationCardConfig';

/**
 * Gives an empty status, so the order counts as neither fulfilled nor cancelled.
 */
const NoStatusSource = ({ children }: StoreStatusConsumerProps) => children({});

/** Shows a restaurant or a delivery address. */
export function StoreLocationCard(ownProps: StoreLocationCardProps) {
  const config = useStoreLocationCardConfig();
  const card = { ...config.baseProps, ...ownProps };
  const { storeId, store, orderStatus } = card;
  // Unlike the spread above, `??` keeps the theme's component if the caller passes `undefined`.
  const StatusSource = ownProps.storeStatusConsumer ?? config.baseProps?.storeStatusConsumer ?? NoStatusSource;
  const styles = composeStyles(config.styles, card.styles, { storeAddressContainer: card.addressStyles });

  return (
    <StatusSource storeId={storeId} store={store} orderStatus={orderStatus}>
      {(status) => <StoreLocationCardBody card={card} status={status} styles={styles} />}
    </StatusSource>
  );
}
