import { lastVisible } from '../../browser-tests/nobixSteps';
import { burgerOf, openApp } from '../../browser-tests/steps';
import { benchmark } from '../benchmark';

// For Nobix, see nobixProduct.bench.ts. For a list of 100 products, see scripts/benchMenu.mjs.
benchmark('the menu', async ({ page, timePress }, { project }) => {
  if (project.name === 'Nobix') return;
  const control = (testId: string) => lastVisible(page.getByTestId(testId));
  await openApp(page, `/#link=https://order.example/?$locationId=${burgerOf(project.name).storeId}`);

  if (project.name === 'Mervos') {
    await timePress('open a category', control('Category Slow Roasts Container'), 'Hearth Classic - add to bag');
    await timePress('quick add, until its notice', control('Hearth Classic - add to bag'), /^Added to/);
    await timePress('open a product page', control('Hearth Classic - modify'), 'PDP Modify Button');
    await timePress('make it a meal', control('PDP Make It A Meal'), 'selected - medium');
  } else {
    await timePress('open a category', control('Category Wings Container'), 'Bone-In Wings - modify');
    await timePress('open a product page', control('Bone-In Wings - modify'), 'Choose Sauce');
    await timePress('choose a sauce', control('modifierProductContainer - Backyard BBQ'), 'Increase quantity');
  }
});
