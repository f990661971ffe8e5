import type { ThemeStyles } from '@corvane/ui-kit';
import { DEVICE_WIDTH } from '../constants';
import { fullSize } from './boxes';

/** 280 on a screen that is 375 wide, and more on wider ones, where the picture would look stretched. */
const BG_HEIGHT = DEVICE_WIDTH / (375 / 280);

const card: ThemeStyles = {
  wrapper: { minHeight: BG_HEIGHT },
  image: { position: 'absolute', ...fullSize, borderRadius: 6 },
  button: { height: 36, borderWidth: 0, marginTop: 12 },
};

/** For marketing cards with their text on the left half. */
export const commonPrimaryBannerStyles: ThemeStyles = {
  ...card,
  content: {
    flex: 1,
    maxWidth: '50%',
    alignItems: 'flex-start',
    justifyContent: 'center',
    paddingLeft: 16,
    paddingVertical: 16,
  },
  title: { textAlign: 'left', maxWidth: 176, marginBottom: 8 },
  viewDetails: { marginTop: 8 },
};

/** For marketing cards with their text at the bottom. */
export const commonSecondaryBannerStyles: ThemeStyles = {
  ...card,
  content: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', padding: 16 },
  textWrapper: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
};
