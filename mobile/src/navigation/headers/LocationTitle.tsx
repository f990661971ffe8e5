import { HeaderTitle } from '@corvane/ui-kit';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { theme } from '../../theme/navigationTheme';
import { brandedHeaderConfig } from './brandedHeaderConfig';
import { CustomLocationTitle } from './CustomLocationTitle';
import { useOptimizelyCustomHeader } from './useOptimizelyCustomHeader';

function titleText(storeAddress: string, deliveryAddress: string, takesOrdersAhead: boolean): string {
  if (deliveryAddress) return t('navigation.header.delivery', { location: deliveryAddress });
  if (!storeAddress) return t('navigation.header.defaultTitle');
  const namesPickup = takesOrdersAhead && isBrandIn([BRAND_IDS.ZAQ, BRAND_IDS.Mervos]);
  return namesPickup ? t('navigation.header.pickup', { location: storeAddress }) : storeAddress;
}

/** The delivery address takes precedence over the address of the chosen store. */
export function LocationTitle({ tintColor, onPress }: { tintColor?: string; onPress: () => void }) {
  const store = useAppSelector(select.user.store);
  const storeAddress = useAppSelector(select.user.addressLine1);
  const deliveryAddress = useAppSelector(select.user.deliveryAddressString);
  const takesOrdersAhead = useAppSelector(select.user.orderAheadAvailable);
  const { styling, isCustomHeaderApplicable, isStoreOpen } = useOptimizelyCustomHeader(store);

  if (isCustomHeaderApplicable && styling) {
    return (
      <CustomLocationTitle
        styling={styling}
        tintColor={tintColor}
        location={deliveryAddress || storeAddress}
        isDelivery={!!deliveryAddress}
        showsClosed={!isStoreOpen && !deliveryAddress}
        onPress={onPress}
      />
    );
  }
  return (
    <HeaderTitle
      {...brandedHeaderConfig.headerTitleConfig}
      textColor={tintColor}
      borderColor={theme.light.colors.headerBorder}
      a11yLabel="Location Title"
      onPress={onPress}
    >
      {titleText(storeAddress, deliveryAddress, takesOrdersAhead)}
    </HeaderTitle>
  );
}
