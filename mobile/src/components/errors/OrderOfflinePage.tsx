import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { unsentOrderText } from '../../utils/orders/unknownOrderText';
import { LoadErrorPage } from './LoadErrorPage';

/** Shown if a request of checkout gets no response, for example without a connection. */
export function OrderOfflinePage({ text, onRetry }: { text?: string; onRetry: () => unknown }) {
  const isOutcomeUnknown = useAppSelector(select.order.paymentStage) === 'unknown';
  const canContinueAsGuest = useAppSelector(select.user.canContinueAsGuest);
  const title = t(canContinueAsGuest ? 'checkout.error' : 'checkout.networkError');
  const subtitle = isOutcomeUnknown || !text ? unsentOrderText(isOutcomeUnknown) : text;
  return <LoadErrorPage title={title} subtitle={subtitle} onRetry={onRetry} />;
}
