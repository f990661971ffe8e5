/*
 * Lists the sample offers and automatic discounts of each brand as plain rows. `offersOf` in
 * orderFromRow.ts picks a row by brand and id, and `offerFrom` turns it into an offer for a given
 * catalog and time. The same ids recur from brand to brand, so an id means nothing without its
 * brand, and within one brand it should stay unique, because that lookup returns each row that
 * matches. Rows name products as the menu displays them ("Cruiser Burger"), whereas orders use
 * product ids ("cruiser-burger"), so a name here has to agree with the menu.
 */
import { EOfferType } from '@corvane/core/domain';
import type { Brand } from '../brand';
import type { OfferRow } from './offerFrom';

/**
 * The type decides how a row's `value` is read. With SET_PRICE, 3 means that the item costs $3,
 * and 0 makes it free. With FIXED_AMOUNT, 2 means $2 off, and with PERCENT, 50 means half price.
 * In the BUY_X_GET_Y types the same three readings apply to the item in `on`, once the items in
 * `buy` are in the bag. Without `on`, the discount is for the whole order: 20 percent with a
 * `minimum` of 15 is "20% Off Orders of $15 or More". Negative `days` make an offer that has
 * already expired.
 */
const { SET_PRICE, FIXED_AMOUNT, PERCENT, BUY_X_GET_Y_SET_PRICE, BUY_X_GET_Y_FIXED, BUY_X_GET_Y_PERCENT, OFFER_CODE } =
  EOfferType;

/**
 * Used twice in the `buy` of the MERVOS offer "buy-two". Each inner list of `buy` stands for one
 * item to purchase, and the names within it are alternatives. Listing these specials twice
 * therefore asks for two of them, for example a Harbor Press and a Smoke Ring Wrap. A single list
 * with both names would ask for one. In the same way, `[['Club Convertible'], ['Iced Coffee']]`
 * needs both the club and the coffee, and an empty `buy` stands for anything else in the bag.
 */
const SMOKED_SPECIALS = ['Harbor Press', 'Smoke Ring Wrap'];

// biome-ignore format: one offer a row
/** The sample customer has all of these offers. Other customers only get the first one of their brand. */
export const OFFERS: Record<Brand, OfferRow[]> = {
  MERVOS: [
    { id: 'set-price', name: '$3 Hearth Classic', type: SET_PRICE, value: 3, on: ['Hearth Classic'] },
    { id: 'amount-off', name: '$2 Off a Smoked Sandwich', type: FIXED_AMOUNT, value: 2, on: ['Pitmaster Brisket', 'Porch Pulled Pork', 'Three-Alarm Brisket'], where: 'both' },
    { id: 'percent-off', name: 'Half-Price Hand Pie', type: PERCENT, value: 50, on: ['Apple Hand Pie', 'Cherry Hand Pie'], days: 2, where: 'both' },
    { id: 'get-free', name: 'Free Fries with a Tall Order', type: BUY_X_GET_Y_SET_PRICE, value: 0, buy: [['Tall Order']], on: ['Corkscrew Fries', 'Skin-On Fries'] },
    { id: 'get-amount-off', name: '$1 Off a Shake with Any Chicken', type: BUY_X_GET_Y_FIXED, value: 1, buy: [['Hot Honey Chicken', 'Sunday Chicken', 'Coop Deluxe']], on: ['Vanilla Bean Shake', 'Mocha Malt Shake'] },
    { id: 'get-percent-off', name: 'Second Roast Half Price', type: BUY_X_GET_Y_PERCENT, value: 50, buy: [['Cheddar Hearth', 'Woodland Melt']], on: ['Cheddar Hearth', 'Woodland Melt'] },
    { id: 'whole-order', name: '20% Off Orders of $15 or More', type: PERCENT, value: 20, minimum: 15 },
    { id: 'one-store', name: '$1 Cookie at Our First Restaurant', type: SET_PRICE, value: 1, on: ['Brown Butter Cookie'], isAtFirstStoreOnly: true },
    { id: 'in-store', name: 'Free Custard at the Counter', type: SET_PRICE, value: 0, on: ['Caramel Custard'], where: 'counter' },
    { id: 'pair', name: 'Two Minis for $3', type: SET_PRICE, value: 1.5, on: ['Mini Chicken', 'Mini Ham'], together: 2, where: 'online' },
    { id: 'up-to-three', name: '$2 Potatoes, Up to Three', type: SET_PRICE, value: 2, on: ['Loaded Potato'], upTo: 3 },
    { id: 'free-item', name: 'A Cupcake on Us', type: SET_PRICE, value: 0, on: ['Cocoa Cupcake'], days: 'endless' },
    { id: 'get-same', name: 'Buy a Meadow Wrap, Get One Free', type: BUY_X_GET_Y_SET_PRICE, value: 0, buy: [['Meadow Wrap']], on: ['Meadow Wrap'] },
    { id: 'get-same-combo', name: 'Second Little Rooster Meal Free', type: BUY_X_GET_Y_SET_PRICE, value: 0, buy: [['Little Rooster Meal']], on: ['Little Rooster Meal'] },
    { id: 'get-two', name: 'Two Free Sweets with a Whole Smokehouse', type: BUY_X_GET_Y_SET_PRICE, value: 0, buy: [['Whole Smokehouse']], on: ['Berry Shortcake', 'Dark Chocolate Shake'], get: 2 },
    { id: 'buy-two', name: 'Free Mac with Two Smoked Specials', type: BUY_X_GET_Y_SET_PRICE, value: 0, buy: [SMOKED_SPECIALS, SMOKED_SPECIALS], on: ['Brisket Mac'] },
    { id: 'get-with-minimum', name: 'Free Salad with a Firecracker Roast, from $15', type: BUY_X_GET_Y_SET_PRICE, value: 0, buy: [['Firecracker Roast']], on: ['Side Salad'], minimum: 15 },
    { id: 'combo', name: '$2 Off a Little Carver Meal', type: FIXED_AMOUNT, value: 2, on: ['Little Carver Meal'] },
    { id: 'with-purchase', name: 'Free Pretzel Knots with Any Purchase', type: SET_PRICE, value: 0, on: ['Pretzel Knots'], needsPurchase: true },
    { id: 'with-spend', name: '$1 Cold Brew When You Spend $10', type: SET_PRICE, value: 1, on: ['Cold Brew'], minimum: 10, needsPurchase: true },
    { id: 'offer-code', name: '$1 Off a Root Beer', type: OFFER_CODE, value: 1, on: ['Barrel Root Beer'] },
    { id: 'expired', name: '$1 Mini Roast', type: SET_PRICE, value: 1, on: ['Mini Roast'], days: -3 },
  ],
  ZAQ: [
    { id: 'set-price', name: '$8 Rookie Burger', type: SET_PRICE, value: 8, on: ['Rookie Burger'] },
    { id: 'amount-off', name: '$3 Off Wings', type: FIXED_AMOUNT, value: 3, on: ['Bone-In Wings', 'Boneless Bites'] },
    { id: 'percent-off', name: 'Half-Price Starter', type: PERCENT, value: 50, on: ['Pretzel Bats', 'Pickle Chips', 'Cheese Pucks'], days: 2 },
    { id: 'get-free', name: 'Free Fries with a Title Game Burger', type: BUY_X_GET_Y_SET_PRICE, value: 0, buy: [['Title Game Burger']], on: ['Sideline Fries'] },
    { id: 'get-amount-off', name: '$2 Off Dessert with a Wrap', type: BUY_X_GET_Y_FIXED, value: 2, buy: [['Halftime Wrap', 'Warm-Up Wrap']], on: ['Fudge Brownie', 'Skillet Cookie'] },
    { id: 'get-percent-off', name: 'Second Burger Half Price', type: BUY_X_GET_Y_PERCENT, value: 50, buy: [['Red Card Burger', 'Outfield Burger']], on: ['Red Card Burger', 'Outfield Burger'] },
    { id: 'whole-order', name: '$5 Off Orders of $30 or More', type: FIXED_AMOUNT, value: 5, minimum: 30 },
    { id: 'one-store', name: '$2 Corn at Our First Sports Bar', type: SET_PRICE, value: 2, on: ['Charred Corn'], isAtFirstStoreOnly: true },
    { id: 'inactive', name: 'Free Cinnamon Rings', type: SET_PRICE, value: 0, on: ['Cinnamon Rings'], isInactive: true },
    { id: 'get-same', name: 'Buy Pepper Bombs, Get More Free', type: BUY_X_GET_Y_SET_PRICE, value: 0, buy: [['Pepper Bombs']], on: ['Pepper Bombs'], where: 'online' },
    { id: 'combo', name: '$3 Off a Hat Trick Bundle', type: FIXED_AMOUNT, value: 3, on: ['Hat Trick Bundle'], days: 'endless' },
    { id: 'expired', name: '$1 Hot Popcorn', type: SET_PRICE, value: 1, on: ['Hot Popcorn'], days: -3 },
  ],
  NOBIX: [
    { id: 'set-price', name: '$3 Cruiser Burger', type: SET_PRICE, value: 3, on: ['Cruiser Burger'] },
    { id: 'amount-off', name: '$1 Off a Hot Dog', type: FIXED_AMOUNT, value: 1, on: ['Chili Hot Rod', 'Main Street Dog', 'Lakefront Dog'] },
    { id: 'percent-off', name: 'Half-Price Sundaes, Up to Two', type: PERCENT, value: 50, on: ['Fudge Sundae', 'Cookie Pileup'], upTo: 2, days: 2 },
    { id: 'pair', name: 'Two Wraps for $5', type: SET_PRICE, value: 5, on: ['Glovebox Wrap', 'Spark Plug Wrap'], together: 2 },
    { id: 'get-free', name: 'Free Potato Pops with a Bacon Roadster', type: BUY_X_GET_Y_SET_PRICE, value: 0, buy: [['Bacon Roadster']], on: ['Potato Pops'] },
    { id: 'get-amount-off', name: '$1 Off a Shake with a Crispy Coupe', type: BUY_X_GET_Y_FIXED, value: 1, buy: [['Crispy Coupe']], on: ['Vanilla Shake', 'Chocolate Shake'] },
    { id: 'get-percent-off', name: 'Second Burger Half Price', type: BUY_X_GET_Y_PERCENT, value: 50, buy: [['Redline Burger', 'Luau Burger']], on: ['Redline Burger', 'Luau Burger'] },
    { id: 'whole-order', name: '15% Off Orders of $10 or More', type: PERCENT, value: 15, minimum: 10 },
    { id: 'one-store', name: '$1 Pretzel at Our First Drive-In', type: SET_PRICE, value: 1, on: ['Soft Pretzel'], isAtFirstStoreOnly: true },
    { id: 'get-same', name: 'Buy a Banana Boat, Get One Free', type: BUY_X_GET_Y_SET_PRICE, value: 0, buy: [['Banana Boat']], on: ['Banana Boat'], where: 'online' },
    { id: 'get-same-combo', name: 'Second Back Seat Dog Free', type: BUY_X_GET_Y_SET_PRICE, value: 0, buy: [['Back Seat Dog']], on: ['Back Seat Dog'] },
    { id: 'combo', name: '$2 Off a Crispy Coupe Combo', type: FIXED_AMOUNT, value: 2, on: ['Crispy Coupe Combo'], days: 'endless' },
    { id: 'combo-item', name: '$1 Off a Double Cruiser, Also in a Combo', type: FIXED_AMOUNT, value: 1, on: ['Double Cruiser'] },
    { id: 'with-choice', name: '$2 Off Pit Crew Strips', type: FIXED_AMOUNT, value: 2, on: ['Pit Crew Strips'] },
    { id: 'three-steps', name: 'Free Sundae with a Club and a Coffee', type: BUY_X_GET_Y_SET_PRICE, value: 0, buy: [['Club Convertible'], ['Iced Coffee']], on: ['Strawberry Sundae'] },
    { id: 'get-with-anything', name: 'Free Popcorn with Anything Else', type: BUY_X_GET_Y_SET_PRICE, value: 0, buy: [], on: ['Movie Popcorn'] },
    { id: 'with-spend', name: 'Free Chicken Pebbles When You Spend $10', type: SET_PRICE, value: 0, on: ['Chicken Pebbles'], minimum: 10, needsPurchase: true },
    { id: 'evening', name: 'Half-Price Banana Shake After 7 PM', type: PERCENT, value: 50, on: ['Banana Shake'], hours: ['19:00', '23:59'] },
    { id: 'expired', name: '$1 Cone', type: SET_PRICE, value: 1, on: ['Soft-Serve Cone'], days: -3 },
  ],
};

// biome-ignore format: one discount a row
/** Customers and guests get these discounts without choosing an offer or entering a code. */
export const AUTO_DISCOUNTS: Record<Brand, OfferRow[]> = {
  MERVOS: [],
  ZAQ: [],
  NOBIX: [
    { id: 'pit-stop-hours', name: 'Half-Price Drinks from 2 to 4 PM', type: PERCENT, value: 50, hours: ['14:00', '16:00'], on: ['Blue Comet Slush', 'Cherry Bomb Slush', 'Watermelon Wave Slush', 'Grape Escape Slush', 'Mango Mirage Slush', 'Sour Apple Slush', 'Drive-In Cola', 'Zero Cola', 'Orange Soda', 'Sparkling Lemonade', 'Sweet Tea', 'Iced Coffee'] },
    { id: 'dippers-all-day', name: '$1 Off Cheese Dippers', type: FIXED_AMOUNT, value: 1, on: ['Cheese Dippers'] },
  ],
};
