import { t } from '../../../locales/t';
import { useModalPageHeader } from '../../../navigation/headers/useModalPageHeader';

/** Titles the screen "Modify" and its subject, unless the opener gives a whole title. */
export function useModifyTitle(subject = '', title?: string) {
  useModalPageHeader({ title: title ?? `${t('navigation.header.modify')} ${subject}`.trim() });
}
