import type { FilledModifierItem, GroupLimits } from '@corvane/core';
import { EActiveElement, scrollToFocusedProps, Text, Touchable } from '@corvane/ui-kit';
import { memo, useRef, useState } from 'react';
import { FlatList, ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { explainPress, showChangesSaved } from '../../../components/notices/notices';
import { SCROLL_EVENT_THROTTLE } from '../../../config/constants/layout';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { applyModifierPress } from '../../../hooks/product/applyModifierPress';
import { useModifiersHandler } from '../../../hooks/product/useModifiersHandler';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { font, upper } from '../../../theme/textStyle';
import { outcomeOfPressCheckingMinimum, quantityOf } from '../../../utils/product/groupPress';
import { ChoiceCard } from '../list/ChoiceCard';
import { listContentStyle, ModifierFrame } from '../list/ModifierFrame';
import { type GroupSection, useGroupSections } from '../list/useGroupSections';
import { useModifyTitle } from '../list/useModifyTitle';
import { type RowActions, useRowActions } from '../list/useWorkingSelection';

export function ProductModifierTabs({ route: { params } }: ScreenProps<'PRODUCT_MODIFY_WITH_TABS'>) {
  const { productKind } = useAppSelector(select.product.byId(params.id));
  const sections = useGroupSections(params.id, params.selectedModifiers);
  const handler = useModifiersHandler(params.selectedModifiers);
  const { width } = useWindowDimensions();
  const pager = useRef<ScrollView>(null);
  const [shownTab, setShownTab] = useState(0);
  useModifyTitle(params.modifiersTitle);

  const { onPress } = useRowActions(handler, (item, group) => {
    const outcome = outcomeOfPressCheckingMinimum(handler.modifiers, group, item);
    explainPress(outcome, group, item.displayName);
    applyModifierPress(handler, outcome, group, item);
  });

  function showTab(index: number) {
    setShownTab(index);
    pager.current?.scrollTo({ x: index * width, animated: false });
  }

  function save() {
    params.onModifiersChange(handler.modifiers);
    showChangesSaved(productKind);
  }

  return (
    <ModifierFrame onConfirm={save}>
      <ModifierTabBar sections={sections} shownTab={shownTab} onPress={showTab} />
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={SCROLL_EVENT_THROTTLE}
        onScroll={({ nativeEvent }) => setShownTab(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {sections.map(({ title: group, data }, index) => (
          <FlatList
            key={group.productGroupId}
            aria-hidden={index !== shownTab}
            // In browsers, `inert` keeps the focus out of hidden lists. React Native's types don't know this prop.
            {...{ inert: index !== shownTab }}
            data={data}
            keyExtractor={(item) => item.modifierProductId}
            renderItem={({ item }) => (
              <ProductModifierItem
                item={item}
                group={group}
                selected={quantityOf(handler.modifiers, group, item) > 0}
                onPress={onPress}
              />
            )}
            style={{ width }}
            contentContainerStyle={listContentStyle}
          />
        ))}
      </ScrollView>
    </ModifierFrame>
  );
}

type ItemProps = { item: FilledModifierItem; group: GroupLimits; selected: boolean; onPress: RowActions['onPress'] };

const ProductModifierItem = memo(function ProductModifierItem({ item, group, selected, onPress }: ItemProps) {
  const count = Number(item.calories || Number.NaN);

  return (
    <ChoiceCard
      productId={item.modifierProductId}
      title={item.displayName}
      subtitle={Number.isNaN(count) ? '' : t('menu.productDetails.caloriesWithCount', { count })}
      type={group.maxQuantity === 1 ? EActiveElement.radio : EActiveElement.checkbox}
      selected={selected}
      onPress={() => onPress(item, group)}
    />
  );
});

type TabBarProps = { sections: GroupSection[]; shownTab: number; onPress: (index: number) => void };

function ModifierTabBar({ sections, shownTab, onPress }: TabBarProps) {
  return (
    <ScrollView
      {...scrollToFocusedProps}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={styles.tabs}
    >
      {sections.map(({ title }, index) => (
        <Touchable
          key={title.productGroupId}
          role="tab"
          aria-selected={index === shownTab}
          activeOpacity={1}
          onPress={() => onPress(index)}
          style={[styles.tab, index === shownTab && styles.shownTab]}
        >
          <Text style={styles.label}>{title.name}</Text>
        </Touchable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0, maxHeight: 80 },
  tabs: { gap: 20, paddingLeft: 20, paddingRight: 200 },
  tab: { paddingTop: 20, paddingBottom: 8, borderBottomWidth: 2, borderBottomColor: 'transparent' },
  shownTab: { borderBottomColor: palette.common.black },
  label: { ...font('subheader', 'bold'), ...upper, fontSize: 18 },
});
