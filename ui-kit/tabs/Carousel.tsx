import { isBrowser } from '@corvane/platform';
import type { ReactNode } from 'react';
import { FlatList, type FlatListProps, View, type ViewProps } from 'react-native';
import { type AccessibilityPropsWithTestID, getAccessibilityLabel } from '../accessibility/accessibilityProps';
import { scrollToFocusedProps } from '../accessibility/scrollToFocused';
import { useFirstFew } from '../hooks/useFirstFew';
import { composeStyles } from '../styles/composeStyles';
import type { AnyStyle, FlatStyle, StylesOf } from '../styles/Style';
import { useComponent } from '../theme/themeHooks';
import { defineStyles, useThemedStyles } from '../theme/useThemed';

/** The key under which the theme sets the styles of `Carousel`. */
export enum ECarouselComponents {
  Carousel = 'Carousel',
}

const defaultStyles = defineStyles({
  container: { flex: 1 },
  // On phones, don't cut off shadows at the list's edge. In browsers, keep the default, because visible overflow
  // prevents scrolling.
  listWrapper: isBrowser ? {} : { overflow: 'visible' },
  listItem: { paddingLeft: 20 },
  captionContainerStyle: { flexDirection: 'column', top: 0, alignItems: 'baseline' },
});

/** How much of the list stays rendered, as a multiple of its visible width. */
const WINDOW_SIZE = 7;
/** The number of cards in the first paint, enough for a phone's screen. The other cards follow right after it. */
const CARDS_IN_SIGHT = 4;

/**
 * The functions that are passed to `renderCaption`. They return the accessibility props and the style for the caption.
 */
export interface CarouselCaptionTools {
  withAccessibleLabel: (
    label: string | undefined,
    name: string | undefined,
    suffix?: string,
  ) => AccessibilityPropsWithTestID;
  composeContainerStyles: (style?: AnyStyle) => FlatStyle;
}

type ListProps = 'data' | 'renderItem' | 'keyExtractor' | 'ListFooterComponent' | 'onScroll' | 'contentContainerStyle';

export interface CarouselProps<Item> extends ViewProps, Pick<FlatListProps<Item>, ListProps> {
  renderCaption?: (tools: CarouselCaptionTools) => ReactNode;
  /** The list can't be scrolled while this is true. */
  isLoading?: boolean;
  styles?: StylesOf<typeof defaultStyles>;
}

const withAccessibleLabel: CarouselCaptionTools['withAccessibleLabel'] = (label, name, suffix = 'categoryNameHeader') =>
  getAccessibilityLabel(label, `${name} - ${suffix}`);

/** A horizontal list. `renderCaption` can add a caption above it. */
export function Carousel<Item>(props: CarouselProps<Item>) {
  const { data, renderItem, keyExtractor, ListFooterComponent, onScroll, contentContainerStyle, ...others } = props;
  const { renderCaption, isLoading, styles: ownStyles, style, ...rest } = others;
  const { baseStyles } = useComponent(ECarouselComponents.Carousel);
  const styles = useThemedStyles(defaultStyles, baseStyles, ownStyles);
  const shown = useFirstFew(Array.from(data ?? []), CARDS_IN_SIGHT);
  if (shown.length === 0) return null;

  const composeContainerStyles = (captionContainerStyle?: AnyStyle) =>
    composeStyles(styles, { captionContainerStyle }).captionContainerStyle;

  return (
    <View {...rest} style={[styles.container, style]}>
      {renderCaption?.({ withAccessibleLabel, composeContainerStyles })}
      <FlatList
        {...scrollToFocusedProps}
        horizontal
        // Handle the first press even if a keyboard is open. By default, it would only close the keyboard.
        keyboardShouldPersistTaps="handled"
        data={shown}
        renderItem={renderItem}
        keyExtractor={keyExtractor}
        ListFooterComponent={ListFooterComponent}
        onScroll={onScroll}
        scrollEnabled={!isLoading}
        showsHorizontalScrollIndicator={false}
        snapToAlignment="center"
        windowSize={WINDOW_SIZE}
        style={styles.listWrapper}
        contentContainerStyle={[styles.listItem, contentContainerStyle]}
      />
    </View>
  );
}
