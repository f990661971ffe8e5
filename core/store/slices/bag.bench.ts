/*
 * Measures how long the whole store takes to add a line to a bag that already holds 30 lines with
 * eight modifiers each.
 */
import { bench } from '../../../bench/bench';
import { aBagLine } from '../../testing/builders';
import { createTestStore } from '../../testing/createTestStore';
import { setBagItems } from '../actions/bag';

const modifiers = Array.from({ length: 8 }, (_, index) => ({ productId: `topping-${index}`, quantity: 1, price: 0.5 }));
/**
 * Line ids are 100 apart: index 0 gives 101, index 1 gives 201 and index 29 gives 3001.
 */
const aFullLine = (index: number) =>
  aBagLine({ lineItemId: 101 + index * 100, modifierGroups: [{ productId: 'toppings', modifiers }] });

// Each run needs a new store, because a run adds a line to the bag.
const stores = Array.from({ length: 30 }, () => {
  const app = createTestStore();
  app.dispatch(setBagItems(Array.from({ length: 30 }, (_, index) => aFullLine(index))));
  return app;
});

bench('add a line to a bag of 30, through the whole store', { targetMs: 1 }, () => {
  // Takes a store that no run has used. A 31st run would find none and throw.
  const app = stores.pop();
  if (!app) throw new Error('More runs than stores');
  app.dispatch(app.slices.bag.actions.addNewItemToBag(aFullLine(0)));
});
