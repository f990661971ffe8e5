/*
 * Runs actions straight through the `communicationModals` reducer and checks the history of shown
 * modals that it keeps for each customer.
 */
import { createTestStore } from '../../testing/createTestStore';
import { initialState } from '../initialState';

test('a modal shown again moves to the end of a history, old or new, and gathers its variables', () => {
  const { reducer, actions } = createTestStore().slices.communicationModals;
  // The history of `alex` is in the old form, with plain strings, which must become objects. `sam`
  // has no history yet, so the reducer must create one.
  const stored = { ...initialState.communicationModals, customerModals: { alex: { shownModals: ['X', 'Y'] } } };

  const { customerModals } = [
    actions.setShownModal({ customerId: 'alex', modalType: 'X', variables: ['a'] }),
    actions.setShownModal({ customerId: 'sam', modalType: 'Y' }),
    actions.setShownModal({ customerId: 'alex', modalType: 'X', variables: ['b'] }),
  ].reduce(reducer, stored);

  expect(customerModals).toEqual({
    alex: {
      shownModals: [
        { type: 'Y', variables: [] },
        { type: 'X', variables: ['a', 'b'] },
      ],
    },
    sam: { shownModals: [{ type: 'Y', variables: [] }] },
  });
});
