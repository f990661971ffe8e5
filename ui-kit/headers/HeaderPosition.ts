/** The side of the header on which a button is. */
export enum HeaderPosition {
  LEFT = 0,
  RIGHT = 1,
}
