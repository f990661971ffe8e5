import {
  ConfiguredToast,
  EToastPosition,
  EToastTypes,
  NotificationTooltip,
  type NotificationTooltipProps,
  SecondaryButton,
  StyledToast,
  showCustomToast,
  showToast,
  useToastOptions,
} from '@corvane/ui-kit';
import { LONG_TEXT, Page, SAMPLE_PICTURE, Sample } from '../Sample';

function AddedToBag(props: NotificationTooltipProps) {
  return <NotificationTooltip name="Brisket sandwich" image={SAMPLE_PICTURE} price={8.49} {...props} />;
}

export function ToastsPage() {
  const aboveButton = useToastOptions({ useBottomCTAOffset: true, useTabBarOffset: true });
  const shows = {
    Success: () => showToast('Your bag has been updated'),
    'At the top': () => showToast('We could not reach the store', EToastTypes.ERROR, { position: EToastPosition.TOP }),
    'Above a button': () => showToast(LONG_TEXT, EToastTypes.INFO, aboveButton),
    'Added to bag': () => showCustomToast({ autoHide: false, props: { customRenderComponent: () => <AddedToBag /> } }),
  };

  return (
    <>
      <Page>
        <Sample title="showToast, showCustomToast" row>
          {Object.entries(shows).map(([name, show]) => (
            <SecondaryButton key={name} text={name} onPress={show} />
          ))}
        </Sample>
        <Sample title="StyledToast">
          <StyledToast horizontalMargin={20} text="Your bag has been updated" />
          <StyledToast horizontalMargin={20} type={EToastTypes.ERROR} text={LONG_TEXT} />
          <StyledToast horizontalMargin={20} type={EToastTypes.INFO} text="We close in 15 minutes" />
        </Sample>
        <Sample title="NotificationTooltip" style={{ backgroundColor: '#E5E7EB', paddingVertical: 10 }}>
          <AddedToBag itemSize="Large" showDot discount={4.5} />
          <AddedToBag name={LONG_TEXT} discount={0} pointerPosition={2} />
        </Sample>
      </Page>
      <ConfiguredToast />
    </>
  );
}
