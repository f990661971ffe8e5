/*
 * Fills an empty list with a title, a text, a large icon and the links for signing in, which
 * `AuthActionButtonGroup` leaves out for signed-in customers. If the caller passes `children`,
 * they follow below this content and everything scrolls together.
 */
import { EmptyLayoutContent, type EmptyLayoutContentProps, Icon, type IconName } from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { ERouteNames } from '../../analytics/vocabulary/ERouteNames';
import { theme } from '../../theme/navigationTheme';
import { AuthActionButtonGroup } from './AuthActionButtonGroup';

type Props = Pick<
  EmptyLayoutContentProps,
  'title' | 'titleTestID' | 'subtitleTestID' | 'customTitleStyle' | 'customTextStyle'
> & {
  subTitle?: string;
  iconName: IconName;
  originalRoute: ERouteNames;
  children?: ReactNode;
};

const TEXT_COLOR = theme.light.colors.text;

export function EmptyListWithActions({
  subTitle,
  iconName,
  originalRoute,
  customTitleStyle,
  children,
  ...rest
}: Props) {
  const content = (
    <EmptyLayoutContent {...rest} subtitle={subTitle} customTitleStyle={[styles.title, customTitleStyle]}>
      <Icon name={iconName} size={75} color={TEXT_COLOR} style={styles.icon} />
      <AuthActionButtonGroup originalRoute={originalRoute} />
    </EmptyLayoutContent>
  );
  // Without `children`, the content is returned without a scroll view, so the parent's layout
  // determines its place and size.
  if (!children) return content;

  return (
    <ScrollView contentContainerStyle={styles.scrolled}>
      {content}
      {children}
    </ScrollView>
  );
}

/**
 * `flexGrow` stretches the scrolled content to at least the height of the view. This lets
 * `justifyContent` centre short content, while longer content can still scroll.
 */
const styles = StyleSheet.create({
  title: { color: TEXT_COLOR },
  icon: { marginTop: 24, marginBottom: 5 },
  scrolled: { flexGrow: 1, justifyContent: 'center' },
});
