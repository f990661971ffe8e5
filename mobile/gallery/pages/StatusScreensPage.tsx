import { EmptyLayoutContent, ErrorPage, ForceAppUpdate, NotFound, UnavailableLocation } from '@corvane/ui-kit';
import { EmptyContainer } from '../../src/assets/images/brandImages';
import { LONG_TEXT, Page, Sample } from '../Sample';

const framed = { borderWidth: 1, borderColor: '#E5E7EB' };

export function StatusScreensPage() {
  return (
    <Page>
      <Sample title="EmptyLayoutContent" style={framed}>
        <EmptyLayoutContent title="No orders yet" subtitle={LONG_TEXT} />
      </Sample>
      <Sample title="NotFound" style={framed}>
        <NotFound
          iconName="car"
          title="Out of range"
          message="We do not deliver there yet."
          buttonTitle="Pick up instead"
          onButtonPress={() => {}}
        />
        <NotFound iconName="search" iconPositionTop title="No such address" message="Check the street and number." />
      </Sample>
      <Sample title="ErrorPage" style={{ ...framed, height: 320 }}>
        <ErrorPage
          title="Something went wrong"
          subtitle="We could not load the menu."
          emptyImageSource={EmptyContainer}
          onPressLink={() => {}}
        />
      </Sample>
      <Sample title="UnavailableLocation" style={{ ...framed, height: 260 }}>
        <UnavailableLocation header="We are sorry" text="The app is not offered where you are" />
      </Sample>
      <Sample title="ForceAppUpdate" style={{ ...framed, height: 340 }}>
        <ForceAppUpdate header="Time for an update" body={LONG_TEXT} button="Update now" />
      </Sample>
    </Page>
  );
}
