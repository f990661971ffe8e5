import type { RefreshControlProps } from 'react-native';

export type PullToRefreshProps = Omit<RefreshControlProps, 'onRefresh'> & { onRefresh?: () => unknown };
