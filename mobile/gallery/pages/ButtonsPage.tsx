import {
  BaseButton,
  ButtonGroup,
  FlatButton,
  HintLink,
  Icon,
  LabelledButton,
  LargeButton,
  LocationTitleLink,
  Paragraph,
  PressableText,
  PriceButton,
  PrimaryBlackButton,
  PrimaryButton,
  PrimaryLink,
  PrimarySmallButton,
  SecondaryBlackButton,
  SecondaryButton,
  SecondaryLink,
  SecondarySmallButton,
  StepperButton,
  ToTopButton,
  UtilityLink,
} from '@corvane/ui-kit';
import { useState } from 'react';
import { LONG_TEXT, Page, Sample } from '../Sample';

const BUTTONS = {
  PrimaryButton,
  PrimaryBlackButton,
  PrimarySmallButton,
  SecondaryButton,
  SecondaryBlackButton,
  SecondarySmallButton,
  LargeButton,
  PrimaryLink,
  SecondaryLink,
  UtilityLink,
  LocationTitleLink,
  HintLink,
  BaseButton,
};

const SIZES = [{ text: 'Small' }, { text: 'Medium', label: 'Popular' }, { text: 'Large', subText: '+$0.60' }];

const grow = { flex: 1 };

export function ButtonsPage() {
  const [size, setSize] = useState('Small');
  const [quantity, setQuantity] = useState(1);

  return (
    <Page>
      {Object.entries(BUTTONS).map(([name, Button]) => (
        <Sample key={name} title={name} row>
          <Button text="Order now" style={grow} />
          <Button text="Disabled" isDisabled style={grow} />
        </Sample>
      ))}
      <Sample title="Long text">
        <PrimaryButton text={LONG_TEXT} numberOfLines={1} hasShadow />
      </Sample>
      <Sample title="ButtonGroup">
        <ButtonGroup secondaryText="Cancel" primaryText="Save" isPrimaryDisabled />
        <ButtonGroup primaryText="Save" showSecondaryButton={false} />
      </Sample>
      <Sample title="PriceButton">
        <PriceButton text="Add to bag" price={5.99} />
        <PriceButton text="Add to bag" price={5.99} discountPrice={4.99} />
        <PriceButton text="Add to bag" price={5.99} discountPrice={0} isDisabled />
      </Sample>
      <Sample title="PressableText">
        <PressableText>Payment methods</PressableText>
        <PressableText subtitle="Version 5.2">About</PressableText>
        <PressableText>{LONG_TEXT}</PressableText>
      </Sample>
      <Sample title="FlatButton" row>
        {SIZES.map((choice) => (
          <FlatButton
            key={choice.text}
            {...choice}
            labelBackgroundColor="common.black"
            labelTextColor="common.white"
            isSelected={choice.text === size}
            onPress={() => setSize(choice.text)}
            style={[grow, { height: 64 }]}
          />
        ))}
      </Sample>
      <Sample title="LabelledButton">
        <LabelledButton variant="Secondary" text="Combo" label="Best value" labelBackgroundColor="grey.2" />
      </Sample>
      <Sample title="StepperButton, ToTopButton" row>
        <StepperButton iconName="subtract" disabled={quantity === 1} onPress={() => setQuantity(quantity - 1)} />
        <Paragraph>{quantity}</Paragraph>
        <StepperButton iconName="add" onPress={() => setQuantity(quantity + 1)} />
        <ToTopButton accessibilityLabel="Back to top">
          <Icon name="expand_less" size={11} color="common.white" />
        </ToTopButton>
      </Sample>
    </Page>
  );
}
