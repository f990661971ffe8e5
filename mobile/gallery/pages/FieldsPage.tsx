import { Dropdown, Label, LabeledInput, PickupDate, PickupField } from '@corvane/ui-kit';
import { useState } from 'react';
import { LONG_TEXT, Page, Sample } from '../Sample';

const colors = {
  error: 'error.main',
  disabledBorderColor: 'grey.4',
  disabledBackgroundColor: 'grey.1',
  disabledColor: 'grey.5',
};
const STALLS = Array.from({ length: 200 }, (_, index) => `Stall ${index + 1}`);
const TODAY = new Date();
const IN_A_WEEK = new Date(TODAY.getTime() + 7 * 24 * 60 * 60 * 1000);

const dateStyles = { container: { borderWidth: 1, height: 50, paddingLeft: 20, justifyContent: 'center' } } as const;
const chevronStyles = { chevron: { position: 'absolute', right: 20, top: 20 } } as const;

export function FieldsPage() {
  const [stall, setStall] = useState('Stall 120');
  const [pickupAt, setPickupAt] = useState(TODAY.toISOString());

  return (
    <Page>
      <Sample title="Label">
        <Label label="Required" isRequired />
        <Label label={LONG_TEXT} isLabelNeeded />
      </Sample>
      <Sample title="LabeledInput: long text, error" style={{ gap: 0 }}>
        <LabeledInput label="Note" value={LONG_TEXT} />
        <LabeledInput label="Promo code" value="FREE" error="Unknown code" colors={colors} />
      </Sample>
      <Sample
        title="Dropdown, its PickerTouchable and PickerSheet: 200 choices, empty with an error, disabled"
        style={{ gap: 0 }}
      >
        <Dropdown accessibilityLabel="Stall" value={stall} dataset={STALLS} onChange={setStall} />
        <Dropdown error colors={colors} />
        <Dropdown value={LONG_TEXT} isDisabled colors={colors} />
      </Sample>
      <Sample title="PickupDate and its DatePicker: in a store's zone, disabled">
        <PickupDate
          label="Pickup day"
          value={pickupAt}
          timezone="America/Chicago"
          dateFormat="dddd M/DD"
          minimumDate={TODAY}
          maximumDate={IN_A_WEEK}
          onDateSelect={(date) => setPickupAt(date.toISOString())}
          styles={dateStyles}
        />
        <PickupDate label="Birthday" value="05-17" isDisabled styles={dateStyles} />
      </Sample>
      <Sample title="PickupField">
        <PickupField label="Pickup time" value="ASAP" isRequired showChevron styles={chevronStyles} />
        <PickupField label="Pickup time" value="10:45 PM" shouldHideLabel hasError />
      </Sample>
    </Page>
  );
}
