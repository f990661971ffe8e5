import { TryAgainPage } from '../../components/errors/TryAgainPage';
import { useAppInit } from '../../hooks/app/useAppInit';
import { t } from '../../locales/t';

/**
 * The error page of home. Its button repeats the requests of the app's start, because they have probably failed, too.
 */
export function HomeErrorPage() {
  const { initApp } = useAppInit();

  return <TryAgainPage title={t('welcome.error.title')} subtitle={t('welcome.error.subtitle')} onRetry={initApp} />;
}
