/*
 * Draws a tab's icon, either plain or on a disc inside a ring.
 */
import type { IconName } from '@corvane/ui-kit';
import { Icon } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { theme } from '../../theme/navigationTheme';

const { filledBtnText, white, gray6 } = theme.light.colors;

export type TabBarIconProps = { focused: boolean; icon: IconName; color: string; size: number };

/**
 * `focused` isn't used here, because the caller's `color` and `icon` already reflect it.
 */
export const TabBarIcon = ({ icon, color, size }: TabBarIconProps) => <Icon name={icon} color={color} size={size} />;

/** Unused. @public */
export const MiddleTabBarIcon = ({ focused, icon, size }: Omit<TabBarIconProps, 'color'>) => (
  <View style={styles.ring}>
    <View style={[styles.disc, { backgroundColor: focused ? white : gray6 }]}>
      <Icon name={icon} color={filledBtnText} size={size} />
    </View>
  </View>
);

/**
 * A radius as large as the side rounds the corners fully. The disc of 43, centered in the ring of
 * 52, leaves a band of 4.5 around it.
 */
const circle = (size: number) =>
  ({ width: size, height: size, borderRadius: size, alignItems: 'center', justifyContent: 'center' }) as const;

const styles = StyleSheet.create({
  ring: { ...circle(52), position: 'absolute', bottom: 0, backgroundColor: filledBtnText },
  disc: circle(43),
});
