import { type ErrorPageProps, PrimaryButton } from '@corvane/ui-kit';
import { useReloadOnReturn } from '../../hooks/app/useReloadOnReturn';
import { t } from '../../locales/t';
import { TryAgainPage } from './TryAgainPage';

type Props = Pick<ErrorPageProps, 'title' | 'subtitle' | 'showImage' | 'footer' | 'style'> & { onRetry: () => unknown };

/** Retries by itself when the customer returns to the app or the network is back. */
export function LoadErrorPage({ onRetry, ...look }: Props) {
  useReloadOnReturn(onRetry);

  return (
    <TryAgainPage
      buttonComponent={PrimaryButton}
      title={t('welcome.error.title')}
      subtitle={t('welcome.error.subtitle')}
      {...look}
      onRetry={onRetry}
    />
  );
}
