/*
 * Chooses the page for a hosted form that failed. The offline page needs both the checkout texts
 * and an error without a response, and the other cases get the general error page.
 */
import { failedWithoutResponse } from '@corvane/core';
import { t } from '../../../locales/t';
import { LoadErrorPage } from '../../errors/LoadErrorPage';
import { OrderOfflinePage } from '../../errors/OrderOfflinePage';

type Props = { texts: 'common' | 'checkout'; error?: unknown; onRetry: () => void };

export const HostedFormErrorPage = ({ texts, error, onRetry }: Props) =>
  texts === 'checkout' && failedWithoutResponse(error) ? (
    <OrderOfflinePage onRetry={onRetry} />
  ) : (
    <LoadErrorPage title={t(`${texts}.error`)} subtitle={t(`${texts}.genericError`)} onRetry={onRetry} />
  );
