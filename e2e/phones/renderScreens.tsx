import { setNavigator } from '@/core/navigation/navigator';
import { type TestScreens, TestStack } from '@/core/navigation/TestStack';
import { render } from './render';
import { listViews, sendPress } from './renderer';

/** Renders screens that open one another, without the rest of the app. The first one is open. */
export const renderScreens = (screens: TestScreens) =>
  render(<TestStack ref={setNavigator} screens={screens} />);

/** Presses the arrow in the header of the top screen. */
export const pressArrow = () =>
  sendPress(listViews().findLast(({ props }) => /\bback$/.test(props.accessibilityLabel))!);
