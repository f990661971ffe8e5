/*
 * Arranges a Mervos product page for both single products and combos. Two independent conditions
 * control it: `state` describes the product, and `takesOrders` describes the chosen restaurant.
 * The first decides about sizes, choices and the unavailable message, and the second about the
 * button bar and the view that replaces it. The description and nutrition are shown in every case.
 */
import { type MenuProduct, milligramsIn } from '@corvane/core';
import { Divider } from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SizeGroupSelectorList } from '../../../components/productPage/SizeGroupSelectorList';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { AboutProduct } from '../shared/AboutProduct';
import { ProductPageFrame, type ProductPageHeadProps } from '../shared/ProductPageFrame';
import { ProductUnavailableCTAView } from '../shared/ProductUnavailableCTAView';
import { ProductUnavailableMessageView } from '../shared/ProductUnavailableMessageView';
import type { ProductAvailability } from '../shared/pageRules';
import { MervosButtonBar, type MervosButtonBarProps } from './MervosButtonBar';

type Props = ProductPageHeadProps & {
  sizes: Partial<MenuProduct>[];
  onSizePress: (productId: string) => void;
  state: ProductAvailability;
  /** Hidden unless `state` is `orderable`. */
  children: ReactNode;
  /**
   * A combo passes its first fixed item, which is `undefined` if every slot has alternatives. A
   * single product passes its own id.
   */
  includedProductId?: string;
  nutrition: ReactNode;
  /** Hidden unless the chosen restaurant takes orders. */
  buttons: MervosButtonBarProps;
};

export function MervosPageLayout(props: Props) {
  // Whatever is not named here ends up in `head` and goes to `ProductPageFrame`. A new prop for
  // this layout must be taken out here as well.
  const { sizes, onSizePress, state, children, includedProductId, nutrition, buttons, ...head } = props;
  const isOrderable = state === 'orderable';
  const { size } = useAppSelector(select.product.byId(head.productId));
  const takesOrders = useAppSelector(select.user.orderAheadAvailable);
  const showsSodiumWarning = useShowsSodiumWarning(head.productId);

  // Sizes disappear only for `soldOut`. In other states that can't be ordered they stay, so the
  // customer can switch to another size.
  return (
    <ProductPageFrame
      {...head}
      sodiumMark={showsSodiumWarning ? 'withText' : undefined}
      footer={takesOrders ? <MervosButtonBar {...buttons} state={state} /> : null}
    >
      <View style={styles.choices}>
        {state !== 'soldOut' ? (
          <SizeGroupSelectorList productGroup={sizes} selectedGroup={size} onPress={onSizePress} />
        ) : null}
        {isOrderable ? null : <ProductUnavailableMessageView state={state} />}
        {takesOrders ? null : <ProductUnavailableCTAView />}
        {isOrderable ? children : null}
      </View>
      <Divider />
      <View style={styles.about}>
        <AboutProduct
          title={t('menu.productDetails.about')}
          productId={head.productId}
          includedProductId={includedProductId}
        >
          {nutrition}
        </AboutProduct>
      </View>
    </ProductPageFrame>
  );
}

function useShowsSodiumWarning(productId: string): boolean {
  const rule = useAppSelector((state) => select.user.store(state)?.legalSodiumWarning);
  const sodium = useAppSelector(select.product.sodiumDataById(productId));
  // A restaurant without the rule, a missing or zero threshold, and a product without sodium data
  // all give no warning.
  if (!rule?.isSodiumWarning || !rule.sodiumThreshold || !sodium) return false;
  // The amount is converted to milligrams before the comparison, and the limit itself counts. With
  // a threshold of 2000, 2000 mg shows the warning and 1999 mg doesn't.
  return milligramsIn(sodium.value) >= rule.sodiumThreshold;
}

/**
 * `flexGrow` lets the grey area fill the space that is left on a short page.
 */
const styles = StyleSheet.create({
  choices: { paddingHorizontal: 20, paddingBottom: 32 },
  about: { flexGrow: 1, paddingBottom: 40, backgroundColor: palette.grey[1] },
});
