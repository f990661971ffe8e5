import type { PickupWrapperProps, ThemeObject } from '@corvane/ui-kit';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { uiTheme } from '../../theme/uiTheme';
import { StoreStatusConsumer } from './StoreStatusConsumer';

function CommonPickupWrapper({ children }: PickupWrapperProps) {
  const showFutureOrder = useAppSelector(select.remoteConfig.showFutureOrder);
  return children({ showFutureOrder });
}

function withProps(name: string, props: object) {
  const entry = { baseProps: {}, ...uiTheme.components?.[name] };
  return { [name]: { ...entry, baseProps: { ...entry.baseProps, ...props } } };
}

/** Use this theme only inside the store's `Provider`, because two of its components read the Redux store. */
export const connectedTheme: ThemeObject = {
  ...uiTheme,
  components: {
    ...uiTheme.components,
    ...withProps('PickupDate', { pickupWrapper: CommonPickupWrapper }),
    ...withProps('StoreLocationCard', { storeStatusConsumer: StoreStatusConsumer }),
  },
};
