import { View } from 'react-native';
import { Icon } from '../icon/Icon';
import { composeStyles } from '../styles/composeStyles';
import type { StyleMap } from '../styles/Style';
import { ParagraphHint } from '../typography/variants';
import type { StoreStatusLook, StoreStatusTexts } from './StoreLocationCardProps';
import {
  DEFAULT_STORE_LOCATION_CARD_CLOSED_NOW_ICON_COLOR,
  DEFAULT_STORE_LOCATION_CARD_NOT_CLOSED_NOW_ICON_COLOR,
  DEFAULT_STORE_LOCATION_CARD_STATUS_MESSAGES,
  useStoreStatusMessageStylesConfig,
} from './storeLocationCardConfig';
import type { StoreStatusSlot } from './storeLocationCardStyles';

export interface StoreStatusMessageProps extends StoreStatusTexts, StoreStatusLook {
  styles?: StyleMap<StoreStatusSlot>;
}

export function StoreStatusMessage(ownProps: StoreStatusMessageProps) {
  const config = useStoreStatusMessageStylesConfig();
  const {
    storeStatus,
    storeStatusMessage,
    showInformativeImage,
    statusMessages = DEFAULT_STORE_LOCATION_CARD_STATUS_MESSAGES,
    closedNowIconColor = DEFAULT_STORE_LOCATION_CARD_CLOSED_NOW_ICON_COLOR,
    notClosedNowIconColor = DEFAULT_STORE_LOCATION_CARD_NOT_CLOSED_NOW_ICON_COLOR,
  } = { ...config.baseProps, ...ownProps };
  const styles = composeStyles(config.styles, ownProps.styles);
  const isClosed =
    storeStatusMessage === statusMessages.CLOSED_NOW || storeStatus === statusMessages.STORE_HOURS_UNAVAILABLE;

  return (
    <View style={styles.storeStatusContainer}>
      {showInformativeImage && (
        <Icon name="clock" size={14} color={notClosedNowIconColor} style={styles.errorImageStyles} />
      )}
      <ParagraphHint
        color={isClosed ? closedNowIconColor : notClosedNowIconColor}
        testID="workingHoursLabel"
        style={styles.schedule}
      >
        {storeStatus}
      </ParagraphHint>
    </View>
  );
}
