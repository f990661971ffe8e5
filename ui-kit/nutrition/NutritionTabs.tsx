/*
 * Draws a row of tabs that scrolls sideways and reports the name of the pressed one. It holds no
 * selection of its own: a tab counts as selected when its name equals `selectedTab`, which sets
 * both its look and its accessibility state.
 */
import { ScrollView } from 'react-native';
import { scrollToFocusedProps } from '../accessibility/scrollToFocused';
import { Text } from '../elements/Text';
import { Touchable } from '../elements/Touchable';
import type { NutritionInfoStyles } from './nutritionInfoStyles';

interface NutritionTabsProps {
  /**
   * Names must be unique, since each serves as the React key and as the identity of its tab.
   */
  tabs: readonly string[];
  selectedTab?: string;
  onSelect: (tab: string) => void;
  styles: NutritionInfoStyles;
}

/** When the customer presses a tab, the caller must change `selectedTab`. */
export function NutritionTabs({ tabs, selectedTab, onSelect, styles }: NutritionTabsProps) {
  return (
    <ScrollView
      {...scrollToFocusedProps}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.tabsContainer}
    >
      {tabs.map((tab) => (
        <Touchable
          key={tab}
          role="tab"
          aria-selected={tab === selectedTab}
          onPress={() => onSelect(tab)}
          style={[styles.tab, tab === selectedTab && styles.selectedTab]}
        >
          <Text style={styles.tabText}>{tab}</Text>
        </Touchable>
      ))}
    </ScrollView>
  );
}
