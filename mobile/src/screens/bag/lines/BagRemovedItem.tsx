import type { BagLine } from '@corvane/core';
import { hideToast, Icon, ProductTitle, Subheader2 } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { logAddToBag } from '../../../analytics/events/bag';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { useDeeplinkData } from '../../../hooks/app/useDeeplinkData';
import { useBagItemSize } from '../../../hooks/bag/useBagItemSize';
import { useGetProductData } from '../../../hooks/product/useGetProductData';
import { useStoreInfoForLogEvents } from '../../../hooks/stores/useStoreInfoForLogEvents';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { UnderlinedButton } from '../../../theme/shared/appButtons';
import { asWritten } from '../../../theme/textStyle';
import { lineById } from '../bagSelectors';
import { useKeepLinesInPlace } from '../StableLinesProvider';
import { greyBorder } from './lineStyles';
import { toAnalyticsLine } from './toAnalyticsLine';
import { useLineContent } from './useLineContent';

const isNobix = isBrandIn(BRAND_IDS.Nobix);
const Message = isNobix ? Subheader2 : ProductTitle;

function BagUndoItem({ line }: { line: BagLine }) {
  const dispatch = useAppDispatch();
  const reportPress = useKeepLinesInPlace();
  const link = useDeeplinkData();
  const orderOption = useAppSelector(select.user.orderOption);
  const storeId = useAppSelector(select.user.storeId);
  const { unitPrice } = useLineContent(line);
  const productDataOf = useGetProductData();
  const { logProductAddToBag } = useStoreInfoForLogEvents();

  function undo() {
    const { productId, quantity } = line;
    const record = productDataOf({ ...toAnalyticsLine(line), price: unitPrice, listName: ERouteNames.BAG_LIST });
    logAddToBag(record, link, orderOption, storeId);
    logProductAddToBag({ displayName: line.displayName ?? record.name, productId, price: unitPrice, quantity });
    reportPress();
    // The toast about the removal may still be visible.
    hideToast();
    dispatch(slices.bag.actions.undoItemToRemove(line.lineItemId));
  }

  return (
    <UnderlinedButton
      text={t('bag.undoRemovedItemTitle')}
      testID={`${line.lineItemId}-undoRemovedBtn`}
      onPress={undo}
      style={styles.undo}
      textStyle={isNobix && asWritten}
    >
      <Icon name="add" size={14} color="common.black" />
    </UnderlinedButton>
  );
}

type Props = { lineItemId: number; undoEnabled?: boolean };

export function BagRemovedItem({ lineItemId, undoEnabled = true }: Props) {
  const line = useAppSelector((state) => lineById(state, lineItemId));
  const productId = line?.productId;
  // The product may have left the menu.
  const plainName = useAppSelector(select.product.byId(productId)).displayName ?? line?.displayName ?? '';
  const { shouldShowProductSize, productSizeBogoAware } = useBagItemSize(productId);
  const name = isNobix && shouldShowProductSize ? `${plainName} ${productSizeBogoAware}` : plainName;

  return (
    <View testID={`${name}-wasRemoved`} style={styles.strip}>
      <View style={styles.message}>
        <Message role="alert" textAlign="center" testID="removeProductNotification">
          {name} {t('bag.wasRemoved')}
        </Message>
      </View>
      {undoEnabled && line ? <BagUndoItem line={line} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { ...greyBorder, backgroundColor: palette.grey[1] },
  message: { minHeight: isNobix ? 68 : 80, justifyContent: 'center', padding: 10 },
  undo: { height: 45, flexDirection: 'row-reverse', gap: 5, borderTopWidth: 1, borderColor: palette.grey[4] },
});
