import { RefreshControl } from 'react-native';
import { useColor } from '../theme/themeHooks';
import type { PullToRefreshProps } from './PullToRefreshProps';

/** The `refreshControl` of a list or scroll view. A list's own `onRefresh` does nothing in a browser. */
export function PullToRefresh(props: PullToRefreshProps) {
  const color = useColor('primary.main');
  return <RefreshControl tintColor={color} colors={color ? [color] : undefined} {...props} />;
}
