export enum HeaderPosition {
  LEFT = 0,
  RIGHT = 1,
}
