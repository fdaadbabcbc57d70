import { getOwnPresses } from './presses/byKind';
import { type PressedDetailButton, sharedPresses } from './presses/shared';

/** The tow truck, the pension quotation and the product's telemedicine are the policy screen's own. */
export const pressDetailButton = (pressed: PressedDetailButton) => {
  const press = getOwnPresses(pressed)?.[pressed.type] ?? sharedPresses[pressed.type];
  press?.(pressed);
};
