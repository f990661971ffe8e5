import { Checkbox, RadioButton, Switch } from '@corvane/ui-kit';
import { useState } from 'react';
import { LONG_TEXT, Page, Sample } from '../Sample';

export function SelectionPage() {
  const [isOn, setIsOn] = useState(true);
  const [sauce, setSauce] = useState('Ranch');
  const toggle = () => setIsOn(!isOn);

  return (
    <Page>
      <Sample title="Checkbox">
        <Checkbox variant="CheckboxLarge" label="Sauce on the side" isActive={isOn} onPress={toggle} />
        <Checkbox variant="CheckboxLarge" label={LONG_TEXT} isActive={!isOn} onPress={toggle} />
        <Checkbox variant="CheckboxLarge" label="Disabled" isActive disabled onPress={toggle} />
      </Sample>
      <Sample title="RadioButton" row>
        {['Ranch', 'Honey'].map((name) => (
          <RadioButton key={name} itemName={name} isActive={name === sauce} onPress={() => setSauce(name)} />
        ))}
        <RadioButton itemName="Small" isActive size={20} iconRatio={0.44} backgroundColor="common.black" />
        <RadioButton itemName="Disabled" disabled onPress={toggle} />
      </Sample>
      <Sample title="Switch" row>
        <Switch accessibilityLabel="Offers" value={isOn} onValueChange={setIsOn} />
        <Switch accessibilityLabel="News" value={!isOn} onValueChange={toggle} />
        <Switch accessibilityLabel="Disabled" value disabled />
      </Sample>
    </Page>
  );
}
