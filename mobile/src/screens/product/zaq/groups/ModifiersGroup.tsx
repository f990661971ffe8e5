import type { AnyModifierGroup } from '@corvane/core';
import { CardTitle, Carousel, DetailsHeader, ParagraphHintStrong, useEventCallback } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EModalScreens } from '../../../../config/navigation/routes';
import type { SelectionHandler } from '../../../../hooks/product/useModifiersHandler';
import { t } from '../../../../locales/t';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { UnderlinedButton } from '../../../../theme/shared/appButtons';
import { upper } from '../../../../theme/textStyle';
import { displayedItemPrice } from '../../../../utils/product/choicePrices';
import { canChooseSeveral, stepperState } from '../../../../utils/product/groupPress';
import { offeredGroupOf } from '../../../../utils/product/sauceRules';
import { useProductDetailHeaders } from '../../shared/useProductDetailHeaders';
import { ModifierTile } from './ModifierTile';
import { ModifierTileViewAll } from './ModifierTileViewAll';
import { getMaxTileCount, showsAllTiles, sortLike, sortTiles } from './tileRules';
import { useTileActions } from './useTileActions';

type Props = { productId: string; group: AnyModifierGroup; handler: SelectionHandler; children?: ReactNode };

export function ModifiersGroup({ productId, group, handler, children }: Props) {
  const navigation = useNavigation();
  const { tags } = useAppSelector(select.product.byId(productId));
  const { getModifierGroupNameFromOptimizely } = useProductDetailHeaders();
  const actions = useTileActions(group, handler);

  const { productGroupId: groupId, displayName: groupName, maxQuantity = Infinity } = group;
  const offered = offeredGroupOf(group, handler.modifiers);
  const count = offered.modifierItems.length;
  const hint = maxQuantity === Infinity ? '' : t('menu.productDetails.modifiers.upTo', { maxQuantity });

  // Sort again only when the customer returns to the page, because a press must not move the tiles.
  const [order, setOrder] = useState(() => sortTiles(offered, handler.modifiers));
  const sortAgain = useEventCallback(() => setOrder(sortTiles(offered, handler.modifiers)));
  useEffect(() => navigation.addListener('focus', sortAgain), [navigation, sortAgain]);

  const viewAll = () =>
    navigation.navigate(EModalScreens.SAUCE_LIST, {
      productId,
      modifierGroup: offered,
      selectedModifiers: handler.modifiers,
      onModifiersChange: handler.onModifiersChange,
      setModifiersOfModifier: handler.setModifiersOfModifier,
    });

  const title = getModifierGroupNameFromOptimizely(groupId, groupName);
  if (count === 0) return null;

  return (
    <View role={maxQuantity > 1 ? 'group' : 'radiogroup'} aria-label={`${title} ${hint}`.trim()} style={styles.group}>
      <View style={styles.header}>
        <DetailsHeader testID={`childProductDetails - ${groupName}`} headerComponent={CardTitle} style={styles.title}>
          <CardTitle style={upper}>{title} </CardTitle>
          {hint ? (
            <ParagraphHintStrong testID={`childProductDetails - ${hint}`} style={styles.hint}>
              {hint}
            </ParagraphHintStrong>
          ) : null}
        </DetailsHeader>
        {showsAllTiles(offered) ? null : (
          <UnderlinedButton
            text={t('menu.productDetails.modifiers.viewAllWithCount', { modifiersCount: count })}
            testID="View all - Sauce"
            onPress={viewAll}
          />
        )}
      </View>
      <Carousel
        // Reset the scroll position after sorting, because chosen tiles may have moved to the row's start.
        key={order.map(({ modifierProductId }) => modifierProductId).join()}
        data={sortLike(order, offered.modifierItems).slice(0, getMaxTileCount(offered, tags))}
        keyExtractor={({ modifierProductId }) => modifierProductId}
        renderItem={({ item }) => {
          const { quantity } = handler.getItemSelectionStatus(groupId, item.modifierProductId);
          const hasStepper = quantity > 0 && canChooseSeveral(group, item) && !item.withoutAnything;
          return (
            <ModifierTile
              item={item}
              quantity={quantity}
              ownChoices={handler.getModifiersOfModifier(groupId, item.modifierProductId)}
              isMultiple={maxQuantity > 1}
              price={displayedItemPrice([group], handler.modifiers, groupId, item)}
              {...(hasStepper ? stepperState(handler.modifiers, group, item) : undefined)}
              actions={actions}
            />
          );
        }}
        ListFooterComponent={
          showsAllTiles(offered) ? null : <ModifierTileViewAll groupName={groupName} onPress={viewAll} />
        }
        contentContainerStyle={styles.tiles}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { marginTop: 20 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 44,
    marginHorizontal: 20,
  },
  title: { flexShrink: 1 },
  hint: { textTransform: 'none' },
  tiles: { paddingLeft: 4, paddingRight: 20, paddingVertical: 12 },
});
