import { PickupDate as KitPickupDate, type PickupDateProps as KitPickupDateProps } from '@corvane/ui-kit';
import { boxStyles, type PickupFieldProps } from './PickupField';

export type PickupDateProps = Omit<KitPickupDateProps, 'styles' | 'wrapperProps'> &
  Pick<PickupFieldProps, 'style' | 'quantumComponentType'>;

/**
 * A field that opens a date picker: the ui-kit's `PickupDate` as a simple box with a border. No screen uses this, but
 * `components/index.ts` exports it.
 */
export const PickupDate = ({ style, quantumComponentType: privacy, ...field }: PickupDateProps) => (
  <KitPickupDate {...field} styles={boxStyles(style)} wrapperProps={privacy && { privacy }} />
);
