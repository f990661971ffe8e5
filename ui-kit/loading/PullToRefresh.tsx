import { RefreshControl } from 'react-native';
import { useColor } from '../theme/themeHooks';
import type { PullToRefreshProps } from './PullToRefreshProps';

/**
 * Refreshes a list or scroll view when the customer pulls it down. Pass this as `refreshControl`. Don't use a list's
 * `onRefresh`, because it does nothing in browsers.
 */
export function PullToRefresh(props: PullToRefreshProps) {
  const color = useColor('primary.main');
  return <RefreshControl tintColor={color} colors={color ? [color] : undefined} {...props} />;
}
