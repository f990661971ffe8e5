import { phone } from '@corvane/platform/testing';
import { screen, userEvent } from '@testing-library/react-native';
import { Text } from '../elements/Text';
import { Touchable } from '../elements/Touchable';
import { glyph, palette, renderThemed } from '../testing/renderThemed';
import { StoreListItemCard } from './StoreListItemCard';
import { StoreLocationCard } from './StoreLocationCard';
import type { StoreCardStatus, StoreStatusConsumerProps } from './StoreLocationCardProps';
import { StoreStatusMessage } from './StoreStatusMessage';

const STATUS_BY_ORDER: Record<string, StoreCardStatus> = {
  open: { storeStatus: 'Open' },
  fulfilled: { orderFulfilled: true },
  cancelled: { orderCancelled: true },
};
const storeStatusConsumer = ({ orderStatus, children }: StoreStatusConsumerProps) =>
  children(STATUS_BY_ORDER[orderStatus ?? ''] ?? {});
const theme = { StoreLocationCard: { baseProps: { storeStatusConsumer, temporaryHoursEnabled: true } } };

const card = {
  storeAddress: 'Main St',
  storePhoneNumber: '1-303-555-0142',
  linkText: 'Change',
  pickupOption: { title: 'Patio' },
};
const PHONE = `${glyph('phone')}(303) 555-0142`;

test.each([
  [{ orderStatus: 'open' }, `Main St${PHONE}OpenChange`],
  [{ orderStatus: 'open', shouldHideStoreStatus: true, storePhoneNumber: '' }, 'Main StChange'],
  [{ orderStatus: 'open', storeStatusConsumer: undefined }, `Main St${PHONE}OpenChange`],
  [{ orderStatus: 'fulfilled' }, `${glyph('route')}Main St${PHONE}`],
  [{ orderStatus: 'cancelled' }, `Main St${PHONE}ChangePatio`],
])('the store card with %j', async (props, text) => {
  await renderThemed(<StoreLocationCard {...card} {...props} />, theme);
  expect(screen.getByTestId('pickupLocationCardContainer')).toHaveTextContent(text);
});

test('without a status source the store card still shows the store', async () => {
  await renderThemed(<StoreLocationCard {...card} />);
  expect(screen.root).toHaveTextContent(`Main St${PHONE}Change`);
});

test.each(['open', 'cancelled'])(
  'the number of an order that is %s is dialled with its country code',
  async (orderStatus) => {
    await renderThemed(<StoreLocationCard {...card} orderStatus={orderStatus} />, theme);
    await userEvent.press(screen.getByText('(303) 555-0142'));
    expect(phone.openedUrls).toEqual(['tel:13035550142']);
  },
);

test.each([
  [{ storeStatus: 'Closed. Opens at 10', storeStatusMessage: 'Closed' }, palette.primary.dark],
  [{ storeStatus: 'Store hours temporarily unavailable', storeStatusMessage: 'Store hours' }, palette.primary.dark],
  [{ storeStatus: 'Closing Soon: 10 PM', storeStatusMessage: 'Closing Soon' }, palette.grey[8]],
])("a status line by itself colours %j by the card's theme entry", async (status, color) => {
  await renderThemed(<StoreStatusMessage {...status} />, {
    StoreLocationCard: { baseProps: { closedNowIconColor: 'primary.dark' } },
  });
  expect(screen.getByText(status.storeStatus)).toHaveStyle({ color });
});

test.each([
  [{ showStoreId: true, storeId: '' }, 'Open', 'Open'],
  [{ showStoreId: true, locationServices: ['Patio', 'Delivery'] }, 'ID: 7OpenPatio, Delivery', 'Patio, Delivery'],
  [{ showDistance: true, isRightColumnExtended: true }, '2 miOpen2 mi', 'Open'],
  [
    {
      storeWorkingSchedule: {
        storeStatus: 'Open',
        enableStoreStatusInfoIcon: true,
        renderCloseStatusItem: <Text>Soon</Text>,
      },
      showStoreServiceDetails: true,
      storeServiceDetails: 'Paused',
    },
    'SoonPaused',
    'Paused',
  ],
])("a list row's lines, case %#", async (props, text, lastLine) => {
  const row = { storeId: '7', storeIdTitle: 'ID', distance: '2 mi', storeWorkingSchedule: { storeStatus: 'Open' } };
  await renderThemed(<StoreListItemCard {...row} {...props} styles={{ lastDetails: { marginBottom: 9 } }} />);
  expect(screen.root).toHaveTextContent(text);
  expect(screen.getByText(lastLine)).toHaveStyle({ marginBottom: 9 });
});

test('a title of several parts is no text itself, of which VoiceOver would read one placeholder character', async () => {
  await renderThemed(<StoreListItemCard title={<Text>W Madison St</Text>} />);
  expect(screen.getByTestId(/^locationName/).type).toBe('View');
});

test("a press of a row's title does not pick the store", async () => {
  const [pick, onTitlePress] = [jest.fn(), jest.fn()];
  await renderThemed(
    <Touchable onPress={pick}>
      <StoreListItemCard title="Union Station" onTitlePress={onTitlePress} />
    </Touchable>,
  );
  await userEvent.press(screen.getByText('Union Station'));
  expect(onTitlePress.mock.calls).toEqual([[]]);
  expect(pick).not.toHaveBeenCalled();
});
