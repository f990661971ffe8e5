import { TryAgainPage } from '../../components/errors/TryAgainPage';
import { useAppInit } from '../../hooks/app/useAppInit';
import { t } from '../../locales/t';

/**
 * Shown if home has no content at all. The retry repeats all requests of the app's start, not only the one for home,
 * because the others have probably failed, too.
 */
export function NothingLoaded() {
  const { initApp } = useAppInit();

  return <TryAgainPage title={t('welcome.error.title')} subtitle={t('welcome.error.subtitle')} onRetry={initApp} />;
}
