/** Whether a button is on the left or the right side of a header. */
export enum HeaderPosition {
  LEFT = 0,
  RIGHT = 1,
}
