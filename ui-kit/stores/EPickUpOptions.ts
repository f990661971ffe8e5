/**
 * The ways to pick up an order. Unused, but part of the public API of `ui-kit`. In the app, use `EPickUpOptions` from
 * `core`.
 */
export enum EPickUpOptions {
  STALL = 'STALL',
  PATIO = 'PATIO',
  DRIVE_THROUGH = 'DRIVE_THROUGH',
  MOBILEEXPRESS = 'MOBILEEXPRESS',
  PICKUP = 'PICKUP',
  CARRY_OUT = 'CARRY_OUT',
}
