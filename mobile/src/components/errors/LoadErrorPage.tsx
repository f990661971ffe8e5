import { ErrorPage } from '@corvane/ui-kit';
import { useWhenBack } from '../../hooks/app/useWhenBack';
import { t } from '../../locales/t';

type Props = { title?: string; subtitle?: string; onRetry: () => unknown };

/** Says that a load has failed. It tries again at a press, and by itself when the customer or the network is back. */
export function LoadErrorPage({ onRetry, ...texts }: Props) {
  useWhenBack(onRetry);

  return (
    <ErrorPage
      title={t('welcome.error.title')}
      subtitle={t('welcome.error.subtitle')}
      {...texts}
      onPressLink={() => void onRetry()}
    />
  );
}
