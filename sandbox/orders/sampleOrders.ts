/*
 * Lists, by brand, the past orders from which `createOrders` builds the sample customer's order
 * history. `orderFromRow` turns a row into a full record, and the row's status becomes the order's
 * `finalStatus`. A row's position matters: ids count down from 400100, so the first row gets
 * 400100 and the seventh 400094. Inserting or moving a row therefore changes the ids of the rows
 * below it, and rows at the same position share an id across brands. The food of a brand's first
 * row is also the default food of orders added with `give`.
 */
import { EOrderStatuses, EPaymentType } from '@corvane/core/domain';
import type { Brand } from '../brand';
import type { OrderRow } from './orderFromRow';

/**
 * As final statuses, these bypass the calculation from elapsed time, so past orders keep them
 * until `setStatus` replaces them.
 */
const { FULFILLED, DELIVERED, CANCELLED } = EOrderStatuses;
/**
 * Used in `paidBy`, which is a list because an order can have more than one payment: the orders of
 * 47 days ago combine `GIFT_CARD` and `WALLET`.
 */
const { APPLE, GIFT_CARD, GOOGLE, PAY_AT_LOCATION, WALLET } = EPaymentType;

// biome-ignore format: one order a row
/** The latest first. */
export const PAST_ORDERS: Record<Brand, OrderRow[]> = {
  MERVOS: [
    { daysAgo: 2, status: FULFILLED, food: { 'hearth-classic-meal-medium': 1, 'apple-hand-pie': 1 } },
    { daysAgo: 9, status: DELIVERED, isDelivery: true, food: { 'pitmaster-brisket': 2, 'corkscrew-fries-large': 1, 'mocha-malt-shake-medium': 2 } },
    { daysAgo: 16, status: CANCELLED, food: { 'mini-roast': 3 } },
    { daysAgo: 40, status: FULFILLED, food: { 'hot-honey-chicken': 1, 'cloudy-lemonade-large': 1 } },
    { daysAgo: 47, status: FULFILLED, offer: 'set-price', paidBy: [GIFT_CARD, WALLET], food: { 'hearth-classic': 1, 'sunday-chicken': 1, 'onion-hoops-large': 1, 'house-cola-medium': 2, 'cherry-hand-pie': 2 } },
    { daysAgo: 55, status: FULFILLED, code: 'SAVE10', isScheduled: true, paidBy: [APPLE], food: { 'carvers-baguette': 2 }, retired: 'Pumpkin Spice Shake' },
    { daysAgo: 63, status: FULFILLED, hour: 15, paidBy: [GIFT_CARD], food: { 'mini-pork': 2, 'pretzel-knots': 1 } },
  ],
  ZAQ: [
    { daysAgo: 2, status: FULFILLED, food: { 'bone-in-wings-10': 1, 'sideline-fries-regular': 1 } },
    { daysAgo: 9, status: DELIVERED, isDelivery: true, food: { 'boneless-bites-20': 1, 'pretzel-bats': 1, 'fountain-cola-large': 2 } },
    { daysAgo: 16, status: CANCELLED, food: { 'rookie-burger': 1 } },
    { daysAgo: 40, status: FULFILLED, food: { 'title-game-bundle': 1, 'fudge-brownie': 1 } },
    { daysAgo: 47, status: FULFILLED, offer: 'set-price', paidBy: [GIFT_CARD, WALLET], food: { 'rookie-burger': 1, 'smoked-wings-10': 1, 'pickle-chips': 1, 'iced-tea-regular': 2, 'skillet-cookie': 1 } },
    { daysAgo: 55, status: FULFILLED, code: 'SAVE10', isScheduled: true, paidBy: [GOOGLE], food: { 'halftime-wrap': 2 }, retired: 'Playoff Chili' },
    { daysAgo: 63, status: FULFILLED, paidBy: [PAY_AT_LOCATION], food: { 'stadium-nachos': 1 } },
  ],
  NOBIX: [
    { daysAgo: 2, status: FULFILLED, food: { 'cruiser-combo-medium': 1, 'soft-serve-cone': 1 } },
    { daysAgo: 9, status: DELIVERED, isDelivery: true, food: { 'chili-hot-rod': 2, 'potato-pops-large': 1, 'blue-comet-slush-large': 2 } },
    { daysAgo: 16, status: CANCELLED, food: { 'corn-dog': 3 } },
    { daysAgo: 40, status: FULFILLED, food: { 'crispy-coupe': 1, 'vanilla-shake-medium': 1 } },
    { daysAgo: 47, status: FULFILLED, offer: 'set-price', paidBy: [GIFT_CARD, WALLET], food: { 'cruiser-burger': 1, 'desert-dog': 1, 'onion-hoops-large': 1, 'sweet-tea-medium': 2, 'fudge-sundae': 1 } },
    { daysAgo: 55, status: FULFILLED, code: 'SAVE10', isScheduled: true, paidBy: [APPLE], food: { 'redline-burger': 2 }, retired: 'Peppermint Shake' },
    { daysAgo: 63, status: FULFILLED, hour: 15, automatic: 'pit-stop-hours', paidBy: [PAY_AT_LOCATION], food: { 'cherry-bomb-slush-large': 2 } },
  ],
};
