/*
 * Lays out the page that the combo and single product screens share. Two separate conditions
 * decide what shows: `state` tells whether the product can be ordered, and `takesOrders` whether
 * the store accepts orders. The first controls the choices and the message about availability, the
 * second the button bar. The sodium amount from the screen is checked against a rule of the store
 * and a rule of the area.
 */
import { type MenuProduct, SodiumWarningIconEnum } from '@corvane/core';
import { CaloriesLegal, SodiumWarningMessage } from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrderButton } from '../../../components/orderButton/OrderButton';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { getSodiumMessageProps } from '../../../utils/product/getSodiumMessageProps';
import { isSodiumWarningRequired } from '../../../utils/product/sodium';
import { AboutProduct } from '../shared/AboutProduct';
import { ProductPageFrame, type ProductPageHeadProps } from '../shared/ProductPageFrame';
import { ProductUnavailableCTAView } from '../shared/ProductUnavailableCTAView';
import { ProductUnavailableMessageView } from '../shared/ProductUnavailableMessageView';
import type { ProductAvailability } from '../shared/pageRules';
import { SizeRow } from './selectorRows';

type Props = ProductPageHeadProps & {
  sizes: Partial<MenuProduct>[];
  options?: MenuProduct[];
  onSizePress: (productId: string) => void;
  state: ProductAvailability;
  /** In milligrams, including the chosen modifiers. */
  sodium: number;
  /** Hidden unless `state` is `orderable`. */
  children: ReactNode;
  includedProductId?: string;
  nutrition?: ReactNode;
  /** Hidden unless the chosen store takes orders. */
  buttonBar: ReactNode;
};

export function ZaqPageLayout(props: Props) {
  // Everything not named here ends up in `head` and goes on to `ProductPageFrame`. A new prop that
  // is meant for this layout must be named here too.
  const { sizes, options, onSizePress, state, sodium, children, includedProductId, nutrition, buttonBar, ...head } =
    props;
  const isAvailable = state === 'orderable';
  const store = useAppSelector(select.user.store);
  const takesOrders = useAppSelector(select.user.orderAheadAvailable);
  const area = useAppSelector(select.store.sodiumWarningDataByArea);
  const statement = useAppSelector(select.menu.caloriesLegal);

  const storeRule = store?.legalSodiumWarning;
  // The threshold itself already triggers the warning: with a threshold of 2000, 2000 mg warns and
  // 1999 mg doesn't. A store that warns but has no threshold uses 0, so even a product without
  // sodium gets the mark.
  const storeWarns = !!storeRule?.isSodiumWarning && sodium >= (storeRule.sodiumThreshold ?? 0);
  // Either rule puts the mark at the top of the page, but only this one also adds the message and
  // removes the divider above the calories statement.
  const areaWarns = isSodiumWarningRequired(area, sodium);
  const sodiumMark = area.icon === SodiumWarningIconEnum.NYC ? 'symbol' : 'withText';

  // A store that takes orders gets the button bar. If it doesn't, an orderable product has neither
  // that bar nor the order button, and `ProductUnavailableCTAView` appears in the page instead.
  // The order button shows when no store is chosen, or when neither the product nor the store can
  // take an order. Sizes stay visible for `otherSize`, so the customer can switch to one that is
  // available.
  return (
    <ProductPageFrame
      {...head}
      sodiumMark={storeWarns || areaWarns ? sodiumMark : undefined}
      footer={
        <>
          {store && (isAvailable || takesOrders) ? null : (
            <View style={styles.orderButton}>
              <OrderButton accessibilityLabel={t('productDetails.pageDescription')} />
            </View>
          )}
          {takesOrders ? buttonBar : null}
        </>
      }
    >
      <View style={styles.inset}>
        {isAvailable || state === 'otherSize' ? (
          <SizeRow productId={head.productId} sizes={sizes} options={options} onPress={onSizePress} />
        ) : null}
        {isAvailable ? null : <ProductUnavailableMessageView state={state} />}
        {takesOrders ? null : <ProductUnavailableCTAView isProductUnavailable={!isAvailable} />}
      </View>
      {isAvailable ? children : null}
      <AboutProduct
        title={`${t('menu.productDetails.about')} ${head.name ?? ''}`}
        productId={head.productId}
        includedProductId={includedProductId}
      >
        {nutrition}
        {areaWarns ? <SodiumWarningMessage {...getSodiumMessageProps(area.icon)} message={area.message} /> : null}
      </AboutProduct>
      <CaloriesLegal data={statement} withDivider={!areaWarns} style={styles.statement} />
    </ProductPageFrame>
  );
}

/**
 * `children` are rendered outside `inset`, so they must bring their own side spacing, as the
 * `slots` style of the combo screen does.
 */
const styles = StyleSheet.create({
  inset: { paddingHorizontal: 20 },
  statement: { marginTop: -1, marginBottom: 20 },
  orderButton: { paddingTop: 10 },
});
