import { getOwnPresses } from './presses/byKind';
import { type PressedDetailButton, sharedPresses } from './presses/shared';

/** Those that start at once, as the tow truck does, are the policy screen's own. */
export const pressDetailButton = (pressed: PressedDetailButton) => {
  const press = getOwnPresses(pressed)?.[pressed.type] ?? sharedPresses[pressed.type];
  press?.(pressed);
};
