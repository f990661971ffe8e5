/** A phone needs no help: there, a press belongs to the control that it began on. */
export function guardPresses() {}
