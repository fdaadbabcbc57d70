import { Fragment, type ReactElement, useEffect, useId, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { createEmitter } from './emitter';

/** How long a picker may take to open, or to close after it has returned its result. */
const TRANSITION_TIME = 1000;

const { emit, subscribe } = createEmitter();

let openPicker: { launchedAt: number } | undefined;
/** By the id of the component that renders the sheet. */
let sheets: Record<string, ReactElement> = {};
/** Doesn't change while a picker is open. */
let mountedSheets = sheets;

const update = () => {
  if (!openPicker) mountedSheets = sheets;
  emit();
};

const endAfterTransition = async (picker: typeof openPicker) => {
  await new Promise((resolve) => setTimeout(resolve, TRANSITION_TIME));
  if (openPicker !== picker) return;
  openPicker = undefined;
  update();
};

/** Opens one of the phone's pickers. Resolves when it has closed, not as soon as it returns its result. */
export const trackPicker = async <Result,>(launch: () => Promise<Result>) => {
  const picker = { launchedAt: Date.now() };
  openPicker = picker;
  update();
  try {
    return await launch();
  } finally {
    await endAfterTransition(picker);
  }
};

/** Runs it at once or, if a picker is open, when that has closed. */
export const afterPicker = (run: () => void) => {
  if (!openPicker) return run();
  const unsubscribe = subscribe(() => {
    if (openPicker) return;
    unsubscribe();
    run();
  });
};

/**
 * The document picker may never return a result if it is swiped away. But no touch reaches a sheet under an open
 * picker.
 */
const onSheetTouched = () => {
  if (openPicker && Date.now() - openPicker.launchedAt > TRANSITION_TIME) void endAfterTransition(openPicker);
};

/**
 * Renders a sheet that opens pickers. If React Native removes a modal while a picker is open over it, iOS closes
 * the picker instead, and the modal's empty window takes all touches from then on. So the sheet is rendered by
 * `SheetsUnderPicker`, and stays as it is until the picker has closed, even if its screen closes before.
 */
export const StaysUnderPicker = ({ children }: { children: ReactElement }) => {
  const id = useId();

  useEffect(() => {
    sheets = { ...sheets, [id]: children };
    update();
  }, [id, children]);

  useEffect(
    () => () => {
      const { [id]: _, ...others } = sheets;
      sheets = others;
      update();
    },
    [id],
  );

  return null;
};

/** Must be outside of all screens. */
export const SheetsUnderPicker = () => {
  const mounted = useSyncExternalStore(subscribe, () => mountedSheets);

  return (
    <View onTouchStart={onSheetTouched}>
      {Object.entries(mounted).map(([id, sheet]) => (
        <Fragment key={id}>{sheet}</Fragment>
      ))}
    </View>
  );
};
