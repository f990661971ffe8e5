import type { StoreLocationCardProps, ThemeStyles } from '@corvane/ui-kit';
import { EStoreStatus } from '../../config/constants/time';
import { underlined } from '../textStyle';
import { UnderlinedButton } from './appButtons';
import { centredRow } from './boxes';

const statusMessages = EStoreStatus;

export const storeLocationCardCommonProps: StoreLocationCardProps = {
  statusMessages,
  linkButtonComponent: UnderlinedButton,
  phoneButtonComponent: UnderlinedButton,
  temporaryHoursEnabled: true,
};

/** Each brand's theme changes some of these styles. */
export const commonStoreRowStyles: ThemeStyles = {
  listItem: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 20,
    paddingLeft: 20,
    paddingRight: 20,
    borderBottomWidth: 1,
    borderBottomColor: 'grey.4',
  },
  // The border replaces a part of the padding, so that the texts stay aligned with those of the other rows.
  listItemHighlighted: { borderLeftWidth: 5, paddingLeft: 15 },
  leftColumn: { flex: 1, gap: 4 },
  rightColumn: { justifyContent: 'center' },
  mainTitle: underlined,
  storeStatusWrapper: { ...centredRow, gap: 4 },
  details: { fontStyle: 'normal', color: 'grey.6' },
  distance: { textAlign: 'right', color: 'grey.6' },
};
