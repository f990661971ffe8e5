import { ErrorPage, PrimaryButton, UIComponentsProvider } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { t } from '../locales/t';
import { uiTheme } from '../theme/uiTheme';
import { hideSplash } from './hideSplash';

/**
 * Tells the customer that the app now runs in another browser tab. Don't use the Redux store here, or both tabs could
 * overwrite each other's data.
 */
export function OpenInAnotherTab({ onContinue }: { onContinue: () => void }) {
  useEffect(hideSplash, []);

  return (
    <UIComponentsProvider config={uiTheme}>
      <ErrorPage
        title={t('openElsewhere.title')}
        subtitle={t('openElsewhere.subtitle')}
        buttonComponent={PrimaryButton}
        retryText={t('openElsewhere.button')}
        onPressLink={onContinue}
      />
    </UIComponentsProvider>
  );
}
