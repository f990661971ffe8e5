import { KeyboardAvoidingView } from '@corvane/ui-kit';
import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { HeaderHeightContext } from '@react-navigation/elements';
import { type ComponentProps, createContext, type ReactNode, type RefObject, use, useRef } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HideBagToastOnFocus } from '../notices/notices';
import { Skippable } from './Skippable';

type Edge = 'top' | 'bottom';

/** For components that scroll the screen. `undefined` if `Screen` has no `scroll` prop. */
export const ScrollViewRefContext = createContext<RefObject<ScrollView | null> | undefined>(undefined);

type ScrollProps = Omit<ComponentProps<typeof ScrollView>, 'ref'> & { ref?: RefObject<ScrollView | null> };

type ScreenFrameProps = {
  children?: ReactNode;
  /** Leave this out for a screen with a list, because the list scrolls itself. */
  scroll?: boolean | ScrollProps;
  /** Doesn't scroll. Put banners here, because above `Screen` they would push the page's end under the keyboard. */
  top?: ReactNode;
  /** Stays above the keyboard, and doesn't scroll. */
  footer?: ReactNode;
  /** The edges that leave room for the notch or the home indicator. Default: the edges without a header or tab bar. */
  edges?: Edge[];
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** If the page's header has no title, add a text with `role="heading"`, because screen readers need a heading. */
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
  // Without `minHeight: 0`, browsers would stretch the frame to its content, and nothing would scroll.
  fill: { flex: 1, minHeight: 0 },
  content: { flexGrow: 1 },
});
