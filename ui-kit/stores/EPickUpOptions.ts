/**
 * The ways to get a pickup order, such as at a parking space (`STALL`). Keep the values equal to those of core's enum,
 * which the kit can't import.
 */
export enum EPickUpOptions {
  STALL = 'STALL',
  PATIO = 'PATIO',
  DRIVE_THROUGH = 'DRIVE_THROUGH',
  MOBILEEXPRESS = 'MOBILEEXPRESS',
  PICKUP = 'PICKUP',
  CARRY_OUT = 'CARRY_OUT',
}
