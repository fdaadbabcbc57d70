import { getSpecificPressHandlers } from './pressHandlers/byKind';
import { type PressedDetailButton, commonPressHandlers } from './pressHandlers/shared';

/** Those that start at once, as the tow truck does, are the policy screen's own. */
export const pressDetailButton = (pressed: PressedDetailButton) => {
  const press = getSpecificPressHandlers(pressed)?.[pressed.type] ?? commonPressHandlers[pressed.type];
  press?.(pressed);
};
