import { getSpecificPressHandlers } from './pressHandlers/byKind';
import { type PressedDetailButton, commonPressHandlers } from './pressHandlers/shared';

/**
 * Buttons that dispatch an action instead of opening something (tow truck, Curalis, …) are handled in
 * `useInsuranceService`.
 */
export const pressDetailButton = (pressed: PressedDetailButton) => {
  const press = getSpecificPressHandlers(pressed)?.[pressed.type] ?? commonPressHandlers[pressed.type];
  press?.(pressed);
};
