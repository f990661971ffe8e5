import { links } from '@corvane/platform';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { t } from '../../locales/t';

/** If the system can't open the URL, shows an error message and resolves with false. */
export async function openLink(url: string): Promise<boolean> {
  try {
    await links.open(url);
    return true;
  } catch {
    showToast(t('common.genericError'), EToastTypes.ERROR);
    return false;
  }
}
