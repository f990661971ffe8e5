import { PickupDate as KitPickupDate, type PickupDateProps as KitPickupDateProps } from '@corvane/ui-kit';
import { boxStyles, type PickupFieldProps } from './PickupField';

export type PickupDateProps = Omit<KitPickupDateProps, 'styles' | 'wrapperProps'> &
  Pick<PickupFieldProps, 'style' | 'quantumComponentType'>;

/** Unused. */
export const PickupDate = ({ style, quantumComponentType: privacy, ...field }: PickupDateProps) => (
  <KitPickupDate {...field} styles={boxStyles(style)} wrapperProps={privacy && { privacy }} />
);
