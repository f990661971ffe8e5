import { t } from '../../../locales/t';
import { useModalPageHeader } from '../../../navigation/headers/useModalPageHeader';

/** Sets the screen's title: the given `title`, or else "Modify" with the subject. */
export function useModifyTitle(subject = '', title?: string) {
  useModalPageHeader({ title: title ?? `${t('navigation.header.modify')} ${subject}`.trim() });
}
