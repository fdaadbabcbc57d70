import { type Frame, isModal, isScrollView, textOf } from './layout';
import { settle } from './openApp';
import { frameOf, getViews, type NativeView, sendPress } from './renderer';
import { bars, screen } from './screen';

interface Point {
  x: number;
  y: number;
}

const propsOf = ({ fiber }: NativeView) => fiber.stateNode?.canonical?.currentProps ?? {};

const labelOf = (view: NativeView): string => propsOf(view).accessibilityLabel ?? textOf(view);

/** Hidden from screen readers, with all that it contains. */
export const isHidden = ({ props }: NativeView) =>
  props.display === 'none' ||
  props.accessibilityElementsHidden ||
  props.importantForAccessibility === 'no-hide-descendants';

/** Buttons and text fields, but not links within a text, which have no frame, nor backdrops of modals. */
const isPressable = (view: NativeView) => {
  const { accessible, editable, onClick } = propsOf(view);
  return editable || (onClick && accessible !== false && view.name !== 'RCTVirtualText');
};

interface Pressable {
  view: NativeView;
  /** The outermost first. */
  parents: NativeView[];
}

/** All that the customer may want to press now: if a modal or a dialog is open, only what it contains. */
const listPressables = () => {
  const found: Pressable[] = [];
  let modal: NativeView | undefined;
  const visit = (view: NativeView, around: NativeView[]) => {
    if (isHidden(view)) return;
    if (isModal(view)) modal = view;
    const parents = isModal(view) ? [] : around;
    if (isPressable(view)) found.push({ view, parents });
    const dialog = view.children.findLast(({ props }) => props.accessibilityViewIsModal);
    const reachable = dialog ? [dialog] : view.children;
    reachable.forEach((child) => visit(child, [...parents, view]));
  };
  getViews().forEach((view) => visit(view, []));
  return modal ? found.filter(({ parents }) => parents[0] === modal) : found;
};

const middleOf = ({ x, y, width, height }: Frame): Point => ({ x: x + width / 2, y: y + height / 2 });

const isInside = ({ x, y }: Point, view: NativeView) => {
  const frame = frameOf(view);
  return x >= frame.x && x < frame.x + frame.width && y >= frame.y && y < frame.y + frame.height;
};

/**
 * How far a screen reader scrolls: only until the element is in view. It starts at the top of the page or, if
 * `isBack`, at its end.
 */
const findOffset = (element: Frame, scrollView: NativeView, isBack: boolean): Point => {
  const view = frameOf(scrollView);
  const content = frameOf(scrollView.children.at(-1)!);
  const scroll = (start: 'x' | 'y', size: 'width' | 'height') => {
    const longest = Math.max(0, content[size] - view[size]);
    const untilStart = element[start] - view[start];
    const distance = isBack ? untilStart : untilStart + element[size] - view[size];
    return Math.max(0, Math.min(longest, distance));
  };
  return { x: scroll('x', 'width'), y: scroll('y', 'height') };
};

const layerOf = ({ props }: NativeView): number => props.zIndex ?? 0;

/** The view that receives a touch, as the phone finds it: the topmost one at this point. */
const findTouched = (
  view: NativeView,
  point: Point,
  offsets: Map<NativeView, Point>,
): NativeView | undefined => {
  const { display, overflow, pointerEvents } = view.props;
  if (display === 'none' || pointerEvents === 'none') return undefined;
  const isHit = isInside(point, view);
  if (!isHit && (overflow === 'hidden' || isScrollView(view))) return undefined;

  const { x, y } = offsets.get(view) ?? { x: 0, y: 0 };
  const inner = { x: point.x + x, y: point.y + y };
  const fromTop = view.children.toSorted((one, other) => layerOf(one) - layerOf(other)).reverse();
  for (const child of pointerEvents === 'box-only' ? [] : fromTop) {
    const touched = findTouched(child, inner, offsets);
    if (touched) return touched;
  }
  return isHit && pointerEvents !== 'box-none' ? view : undefined;
};

const contains = (view: NativeView, other: NativeView): boolean =>
  view === other || view.children.some((child) => contains(child, other));

/** Scrolls to a button and touches its middle. Returns the reason if something else receives the touch. */
const findObstacle = ({ view, parents }: Pressable, isBack: boolean) => {
  const offsets = new Map<NativeView, Point>();
  const frame = { ...frameOf(view) };
  for (const scrollView of parents.filter(isScrollView).reverse()) {
    const offset = findOffset(frame, scrollView, isBack);
    offsets.set(scrollView, offset);
    frame.x -= offset.x;
    frame.y -= offset.y;
  }

  const point = middleOf(frame);
  const touched = findTouched(parents[0], point, offsets);
  if (!touched || point.x < 0 || point.x > screen.width || point.y < 0 || point.y > screen.height)
    return 'is out of reach';
  if (!contains(view, touched)) return `lies under "${labelOf(touched).slice(0, 40)}"`;

  const isUnderBar = frame.y < bars.top || frame.y + frame.height > screen.height - bars.bottom;
  const fitsBetweenBars = frame.height <= screen.height - bars.top - bars.bottom;
  return isUnderBar && fitsBetweenBars ? "lies under one of the system's bars" : undefined;
};

/** All buttons and fields that can't be pressed, with the reasons. */
export const listUnreachable = () =>
  listPressables().flatMap((pressable) => {
    const obstacle = findObstacle(pressable, false) ?? findObstacle(pressable, true);
    return obstacle ? [`"${labelOf(pressable.view)}" ${obstacle}`] : [];
  });

/** Presses the last button with this text or label. */
export const press = async (name: string) => {
  const button = listPressables().findLast(({ view }) => `${labelOf(view)} ${textOf(view)}`.includes(name));
  if (!button) throw new Error(`There is no "${name}" to press`);
  sendPress(button.view);
  await settle();
};
