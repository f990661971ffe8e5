/**
 * The ways to pick up an order, such as at a parking space (`STALL`). The app uses core's enum of the same name
 * instead. This one is kept because `index.ts` exports it.
 */
export enum EPickUpOptions {
  STALL = 'STALL',
  PATIO = 'PATIO',
  DRIVE_THROUGH = 'DRIVE_THROUGH',
  MOBILEEXPRESS = 'MOBILEEXPRESS',
  PICKUP = 'PICKUP',
  CARRY_OUT = 'CARRY_OUT',
}
