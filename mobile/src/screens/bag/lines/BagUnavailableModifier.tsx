import { ParagraphHint } from '@corvane/ui-kit';
import { t } from '../../../locales/t';

/** A sold-out modifier or combo item. `displayName` only goes into the test id. */
export function BagUnavailableModifier({ name = '', displayName = '' }: { name?: string; displayName?: string }) {
  return (
    <ParagraphHint testID={`BagUnavailable - ${displayName} - ${name}`}>
      <ParagraphHint color="grey.6" textDecorationLine="line-through">
        {name}
      </ParagraphHint>{' '}
      <ParagraphHint color="error.main">{t('bagChanges.notAvailable')}</ParagraphHint>
    </ParagraphHint>
  );
}
