import {
  HintLink,
  Icon,
  type StoreCardStatus,
  StoreListItemCard,
  StoreLocationCard,
  type StoreStatusConsumerProps,
  StoreStatusMessage,
} from '@corvane/ui-kit';
import { useState } from 'react';
import { foodPictureUrl } from '../foodPictureUrl';
import { LONG_TEXT, Page, Sample } from '../Sample';

const CLOSED = { storeStatus: 'Closed. Opens at 10:00 AM', storeStatusMessage: 'Closed' };
const CLOSING_SOON = { storeStatus: 'Closing Soon: 10:00 PM', showInformativeImage: true };
const STATUS_BY_ORDER: Record<string, StoreCardStatus> = {
  fulfilled: { storeStatus: 'Open until 10:00 PM', orderFulfilled: true, containerType: 'fulfilled' },
  cancelled: { ...CLOSED, orderCancelled: true, containerType: 'cancelled' },
};

const StatusSource = ({ orderStatus, children }: StoreStatusConsumerProps) =>
  children(STATUS_BY_ORDER[orderStatus ?? ''] ?? CLOSING_SOON);

const card = {
  storeStatusConsumer: StatusSource,
  caption: 'Pickup location',
  storeName: 'Union Station',
  storeAddress: '1701 Wynkoop St, Denver, CO',
  storePhoneNumber: '1-303-555-0142',
  linkText: 'Change location',
};

export function StoresPage() {
  const [titlePresses, setTitlePresses] = useState(0);

  return (
    <Page>
      <Sample
        title={`StoreListItemCard: chosen, closed and long (title pressed ${titlePresses})`}
        style={{ gap: 0, marginHorizontal: -20 }}
      >
        <StoreListItemCard
          title="Union Station"
          onTitlePress={() => setTitlePresses(titlePresses + 1)}
          firstSubtitle="Next to the east entrance"
          secondSubtitle={card.storeAddress}
          storeId="1042"
          storeIdTitle="Store ID"
          showStoreId
          distance="0.4 mi"
          isRightColumnExtended
          isHighlighted
          locationServices={['Drive-thru', 'Delivery']}
          storeWorkingSchedule={{
            enableStoreStatusInfoIcon: true,
            renderCloseStatusItem: <StoreStatusMessage {...CLOSING_SOON} />,
          }}
        >
          <HintLink text="Order" />
        </StoreListItemCard>
        <StoreListItemCard
          title={LONG_TEXT}
          secondSubtitle={LONG_TEXT}
          distance="12.8 mi"
          showDistance
          showStoreServiceDetails
          storeServiceDetails="Online orders are paused"
          renderIcon={<Icon name="info" size={12} />}
          renderCTAButtons={() => <HintLink text="Store details" style={{ alignSelf: 'flex-start' }} />}
          storeWorkingSchedule={{ storeStatus: CLOSED.storeStatus, isHighlighted: true }}
        />
      </Sample>
      <Sample title="StoreLocationCard: in checkout, fulfilled, cancelled, a long delivery address" style={{ gap: 20 }}>
        <StoreLocationCard {...card} referencePoint="Next to the east entrance" />
        <StoreLocationCard {...card} orderStatus="fulfilled" onPressStoreTitle={() => {}} />
        <StoreLocationCard
          {...card}
          orderStatus="cancelled"
          pickupOption={{ title: 'Drive-thru', image: { url: foodPictureUrl('🚗', 'icon') } }}
        />
        <StoreLocationCard caption="Delivery address" storeAddress={LONG_TEXT} shouldHideStoreStatus />
      </Sample>
      <Sample title="StoreStatusMessage: closing soon, closed, hours unknown">
        <StoreStatusMessage {...CLOSING_SOON} />
        <StoreStatusMessage {...CLOSED} />
        <StoreStatusMessage storeStatus="Store hours temporarily unavailable" />
      </Sample>
    </Page>
  );
}
