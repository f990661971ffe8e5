import { KeyboardAvoidingView } from '@corvane/ui-kit';
import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { HeaderHeightContext } from '@react-navigation/elements';
import { type ComponentProps, createContext, type ReactNode, type RefObject, use, useRef } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HideBagToastOnFocus } from '../notices/notices';
import { Skippable } from './Skippable';

type Edge = 'top' | 'bottom';

/**
 * Provides the ref of the screen's scroll view, so that components can scroll the screen. `undefined` if `Screen` has
 * no `scroll` prop.
 */
export const ScrollViewRefContext = createContext<RefObject<ScrollView | null> | undefined>(undefined);

type ScrollProps = Omit<ComponentProps<typeof ScrollView>, 'ref'> & { ref?: RefObject<ScrollView | null> };

type ScreenFrameProps = {
  children?: ReactNode;
  /** Wraps the children in a scroll view. Leave this out for a screen with a list, because the list scrolls itself. */
  scroll?: boolean | ScrollProps;
  /**
   * Shown above the children, and doesn't scroll. Put banners here. Above `Screen`, a banner would push the end of the
   * page under the keyboard.
   */
  top?: ReactNode;
  /** Shown below the children and above the keyboard, and doesn't scroll. */
  footer?: ReactNode;
  /** The edges that leave room for the notch or the home indicator. Default: the edges without a header or tab bar. */
  edges?: Edge[];
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * The frame of a screen. If the page's header has no title, add a text with `role="heading"`. Screen readers in
 * browsers need this heading to announce the page.
 */
export function Screen({ children, scroll, top, footer, edges, style, testID }: ScreenFrameProps) {
  const insets = useSafeAreaInsets();
  const headerHeight = use(HeaderHeightContext) ?? 0;
  const isAboveTabBar = use(BottomTabBarHeightContext) !== undefined;

  const paddingTop = (edges ? edges.includes('top') : headerHeight === 0) ? insets.top : 0;
  const paddingBottom = (edges ? edges.includes('bottom') : !isAboveTabBar) ? insets.bottom : 0;
  const ownScroller = useRef<ScrollView>(null);
  const { ref: scroller = ownScroller, ...scrollProps } = typeof scroll === 'object' ? scroll : {};
  const page = scroll ? (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...scrollProps}
      ref={scroller}
      style={[styles.fill, scrollProps.style]}
      contentContainerStyle={[styles.content, scrollProps.contentContainerStyle]}
    >
      <ScrollViewRefContext value={scroller}>{children}</ScrollViewRefContext>
    </ScrollView>
  ) : (
    <View style={styles.fill}>{children}</View>
  );

  return (
    <View role="main" style={[styles.fill, { paddingTop, paddingBottom }, style]} testID={testID}>
      <KeyboardAvoidingView style={styles.fill} keyboardVerticalOffset={headerHeight}>
        {footer ? <HideBagToastOnFocus /> : null}
        {top}
        <Skippable isOffered={!!footer || isAboveTabBar}>{page}</Skippable>
        {footer}
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({
  // `minHeight: 0`, because browsers would otherwise stretch the frame to its content, and nothing would scroll.
  fill: { flex: 1, minHeight: 0 },
  content: { flexGrow: 1 },
});
