import { RefreshControl } from 'react-native';
import { useColor } from '../theme/themeHooks';
import type { PullToRefreshProps } from './PullToRefreshProps';

/** Pass this as `refreshControl`, because a list's own `onRefresh` does nothing in browsers. */
export function PullToRefresh(props: PullToRefreshProps) {
  const color = useColor('primary.main');
  return <RefreshControl tintColor={color} colors={color ? [color] : undefined} {...props} />;
}
