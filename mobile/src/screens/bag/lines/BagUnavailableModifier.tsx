import { ParagraphHint } from '@corvane/ui-kit';
import { t } from '../../../locales/t';

/** Also used for the items of a combo. A choice that has left the menu has no `name`. */
export function BagUnavailableModifier({ name = '', displayName = '' }: { name?: string; displayName?: string }) {
  return (
    <ParagraphHint testID={`BagUnavailable - ${displayName} - ${name}`}>
      {name ? (
        <>
          <ParagraphHint color="grey.6" textDecorationLine="line-through">
            {name.trim()}
          </ParagraphHint>{' '}
        </>
      ) : null}
      <ParagraphHint color="error.main">
        {name ? t('bagChanges.notAvailable') : t('bag.choiceNotOffered')}
      </ParagraphHint>
    </ParagraphHint>
  );
}
