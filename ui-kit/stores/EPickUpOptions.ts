/** The same values as the core's enum, which the kit may not import. */
export enum EPickUpOptions {
  STALL = 'STALL',
  PATIO = 'PATIO',
  DRIVE_THROUGH = 'DRIVE_THROUGH',
  MOBILEEXPRESS = 'MOBILEEXPRESS',
  PICKUP = 'PICKUP',
  CARRY_OUT = 'CARRY_OUT',
}
