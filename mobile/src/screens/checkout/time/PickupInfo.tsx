/*
 * Builds the checkout section in which customers say how and when they get their order.
 * `PickupInfo` picks the title and then renders the choices for either delivery or pickup, handing
 * the same `time` object down to the cards or fields that change it. The hand-over and the pickup
 * option live in the store, where the components read them with selectors and change them with
 * actions. If `time.problem` is set, it appears below the choices, whichever kind of order it is.
 */
import { Announcement, FormWithContext, Icon, OptionItem, ParagraphHint, ParagraphStrong } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { logDeliveryOptionEvent } from '../../../analytics/events/orderType';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { BRANDS_WITH_PICKUP_OPTIONS, CHECKOUT_SHOW_PICKUP_DATE } from '../../../config/features/checkout';
import { useCheckoutHeaders } from '../../../hooks/experiments/checkoutExperiments';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { CheckoutHeader } from '../CheckoutHeader';
import { checkoutStyles } from '../checkoutStyles';
import { pickupInfoInputs } from '../customer/customerInfo';
import { AsapScheduleForLaterCards } from './AsapScheduleForLaterCards';
import { DeliveryTimeFields } from './DeliveryTimeFields';
import { PickupOptions } from './PickupOptions';
import { TimeProblem } from './TimeProblem';
import type { CheckoutTime } from './useCheckoutTime';

/**
 * Used in two places: between the hand-over and the time cards for members, and at the very end of
 * the section for one brand's deliveries.
 */
const InstructionsField = () => (
  <View style={styles.instructions}>
    <FormWithContext inputs={pickupInfoInputs} inputStyle={styles.instructionsText} />
  </View>
);

type ChoicesProps = { title: string; time: CheckoutTime };

/**
 * The options are shown or hidden by a selector of their own, apart from the conditions that
 * `PickupInfo` uses for the title. A change to one of them should be checked against the other.
 */
function PickupChoices({ title, time }: ChoicesProps) {
  const dispatch = useAppDispatch();
  const showsOptions = useAppSelector(select.checkout.showsPickupOptions);
  const chosen = useAppSelector(select.checkout.selectedOptionForPickUp);

  return (
    <>
      {showsOptions ? (
        <PickupOptions
          title={title}
          chosen={chosen}
          onChoose={(option) => dispatch(slices.checkout.actions.setOptionForPickUp(option))}
        />
      ) : null}
      <AsapScheduleForLaterCards time={time} isDelivery={false} />
    </>
  );
}

/**
 * Brands with date and time fields return early, so they get neither the hand-over nor the ASAP
 * cards here. The selector has to stay above that return, because hooks must run in the same order
 * on each render.
 */
function DeliveryChoices({ title, time }: ChoicesProps) {
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  if (isBrandIn(CHECKOUT_SHOW_PICKUP_DATE)) return <DeliveryTimeFields time={time} />;

  return (
    <>
      {isLoggedIn ? <DeliveryOptions title={title} /> : <PresetDeliveryOption />}
      {isLoggedIn ? <InstructionsField /> : null}
      <AsapScheduleForLaterCards time={time} isDelivery />
    </>
  );
}

const { setSelectedOptionForDelivery } = slices.checkout.actions;

/** The app stores the chosen option's title, because the driver reads this title. */
const deliveryOptions = () =>
  (['leaveAtDoor', 'handItToMe'] as const).map((name) => ({
    title: t(`checkout.deliveryOptions.${name}.title`),
    description: t(`checkout.deliveryOptions.${name}.description`),
  }));

/** Only members can choose how they get a delivery. */
function PresetDeliveryOption() {
  // The preset is found by comparing translated titles. If the stored title matches none of them,
  // nothing is rendered.
  const preset = useAppSelector(select.checkout.selectedOptionForDelivery);
  const option = deliveryOptions().find(({ title }) => title === preset);
  if (!option) return null;
  return (
    <View style={styles.preset}>
      <ParagraphStrong>{option.title}</ParagraphStrong>
      <ParagraphHint>{option.description}</ParagraphHint>
    </View>
  );
}

function DeliveryOptions({ title }: { title: string }) {
  const dispatch = useAppDispatch();
  const chosen = useAppSelector(select.checkout.selectedOptionForDelivery);

  // This `title` is that of the pressed option and hides the outer one, which is the heading of
  // the section. The option goes into the store and is logged for analytics.
  function choose(title: string) {
    dispatch(setSelectedOptionForDelivery(title));
    logDeliveryOptionEvent(title);
  }

  // The heading doubles as the label of the radio group, so a screen reader can tell what the
  // options are for.
  return (
    <View role="radiogroup" aria-label={title}>
      {deliveryOptions().map((option) => (
        <OptionItem
          key={option.title}
          option={option}
          isActive={option.title === chosen}
          handleSelect={() => choose(option.title)}
        />
      ))}
    </View>
  );
}

/** Despite the name, also shown for deliveries. */
export function PickupInfo({ order, time }: { order: string; time: CheckoutTime }) {
  const titles = useCheckoutHeaders();
  const isDelivery = useAppSelector(select.user.isDelivery);
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  // The number of options becomes a boolean inside the hook's line, so the conditions below can be
  // read as plain yes or no.
  const hasOptions = useAppSelector(select.checkout.availablePickUpOptions).length > 0;
  const needsOption = useAppSelector(select.checkout.needsPickupOption);

  // All four conditions must hold for the title that asks for an option. A guest with options
  // available, for example, gets the general pickup title.
  const asksForOption = !isDelivery && isLoggedIn && hasOptions && isBrandIn(BRANDS_WITH_PICKUP_OPTIONS);
  const pickupTitle = asksForOption ? titles.pickupOptionsByOptimizely : titles.pickupInfoByOptimizely;
  // Delivery wins over both pickup titles. The result is used for the header and also passed on as
  // the label of the choices.
  const title = isDelivery ? titles.deliveryInfoByOptimizely : pickupTitle;

  // The error icon is left out while `time.isWaiting`, since waiting for times isn't a failure.
  // The text itself is passed both to `Announcement` and, through `time`, to `TimeProblem`.
  return (
    <View style={checkoutStyles.section}>
      <CheckoutHeader order={order} text={title} isRequired={needsOption} />
      {isDelivery ? <DeliveryChoices title={title} time={time} /> : <PickupChoices title={title} time={time} />}
      {time.problem ? (
        <View style={checkoutStyles.notice}>
          {time.isWaiting ? null : <Icon name="informational" size={14} color="error.main" />}
          <Announcement text={time.problem} />
          <TimeProblem time={time} />
        </View>
      ) : null}
      {isDelivery && isBrandIn(BRAND_IDS.ZAQ) ? <InstructionsField /> : null}
    </View>
  );
}

/**
 * `byBrand` takes a value for single brands and a default for the others: the margin is 8 for one
 * brand and 20 otherwise.
 */
const styles = StyleSheet.create({
  preset: { gap: 5, marginBottom: 20 },
  instructions: { marginTop: byBrand({ [BRAND_IDS.Nobix]: 8 }, 20) },
  instructionsText: byBrand({ [BRAND_IDS.Nobix]: { fontSize: 12 } }, {}),
});
