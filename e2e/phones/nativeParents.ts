import type { NativeView } from './renderer';
import { isAndroid } from './screen';

/** In another native parent, maps and web pages start again, and fields don't get saved passwords. */
const losesState = ({ name }: NativeView) => /TextInput|MapView|WebView|PdfView|Camera/.test(name);

/** With only these values, React Native creates no native view for a plain `View`. */
const flattenedValues: Partial<Record<string, unknown[]>> = {
  accessibilityElementsHidden: [false],
  accessibilityViewIsModal: [false],
  accessible: [false],
  collapsable: [true],
  display: ['flex'],
  elevation: isAndroid ? [0] : undefined,
  importantForAccessibility: ['auto'],
  nativeID: [''],
  opacity: [1],
  overflow: ['visible'],
  pointerEvents: ['auto', 'box-none'],
  removeClippedSubviews: [false],
  shadowColor: [0],
  transform: [],
  zIndex: [],
};

const touchEvents = /^on(Click|Touch|(Got|Lost)?Pointer|.*Responder)/;

/** Follows React Native's `ViewShadowNode.cpp`. */
const isNativeParent = ({ name, props }: NativeView) =>
  name !== 'RCTView' ||
  Object.entries(props).some(([prop, value]) =>
    touchEvents.test(prop) ? value : value != null && flattenedValues[prop]?.includes(value) === false,
  );

/** Tags of all native views around a view that loses state, by its own tag. */
let parents = new Map<number, string>();
const moved = new Set<string>();

/** Must be called for each render. */
export const trackParents = (roots: NativeView[]) => {
  const found = new Map<number, string>();
  const around: NativeView[] = [];
  const visit = (view: NativeView) => {
    if (losesState(view)) {
      const tags = around
        .filter(isNativeParent)
        .map(({ tag }) => tag)
        .join();
      found.set(view.tag, tags);
      if ((parents.get(view.tag) ?? tags) !== tags) moved.add(view.name);
    }
    around.push(view);
    view.children.forEach(visit);
    around.pop();
  };
  roots.forEach(visit);
  parents = found;
};

/** Text fields, maps and the like that have moved to another native parent since the last call. */
export const listMoved = () => {
  const names = [...moved];
  moved.clear();
  return names.map(
    (name) => `${name} moved to another native view. Set collapsable={false} on the View whose props change`,
  );
};
