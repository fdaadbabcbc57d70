import { type Frame, layOut, textOf } from './layout';
import { trackParents } from './nativeParents';

/** A view of the phone's own, as React Native creates it. */
export interface NativeView {
  tag: number;
  name: string;
  /** Includes all styles. */
  props: Record<string, any>;
  children: NativeView[];
  /** React fiber of the component that rendered the view. */
  fiber: any;
}

type SendEvent = (fiber: unknown, type: string, event: object) => void;

let views: NativeView[] = [];
let frames = new Map<number, Frame>();
let parents = new Map<number, NativeView>();
let sendEvent: SendEvent;
let isLayoutPending = false;

/** The root views: a new array after each render. */
export const getViews = () => views;

/** All views, each before its children. */
export const listViews = (roots = views): NativeView[] =>
  roots.flatMap((view) => [view, ...listViews(view.children)]);

export const findText = (text: string, roots = views) =>
  listViews(roots).find((view) => view.name === 'RCTText' && textOf(view) === text)!;

export const listFields = () => listViews().filter(({ name }) => name.includes('TextInput'));

/** Position on the screen, before any scrolling. */
export const frameOf = ({ tag }: NativeView): Frame => frames.get(tag) ?? { x: 0, y: 0, width: 0, height: 0 };

export const parentOf = ({ tag }: NativeView) => parents.get(tag);

export const send = ({ fiber }: NativeView, type: string, event = {}) => sendEvent(fiber, type, event);

/** The event that a screen reader sends for a press. */
export const sendPress = (view: NativeView) => send(view, 'topClick');

const updateLayout = () => {
  isLayoutPending = false;
  const earlier = frames;
  frames = layOut(views);
  parents = new Map(listViews().flatMap((view) => view.children.map(({ tag }) => [tag, view])));

  const reportSize = (view: NativeView) => {
    const { width, height } = frameOf(view);
    const known = earlier.get(view.tag);
    if (view.props.onLayout && (known?.width !== width || known.height !== height))
      sendEvent(view.fiber, 'topLayout', { layout: { x: 0, y: 0, width, height } });
    view.children.forEach(reportSize);
  };
  views.forEach(reportSize);
};

const withProps = (view: NativeView, props: object): NativeView => ({
  ...view,
  props: { ...view.props, ...props },
});

/** Mocks the native side of React Native's renderer. Views are immutable: React clones them for changes. */
export const fabricUIManager = {
  createNode: (tag: number, name: string, _root: number, props: object, fiber: unknown): NativeView => ({
    tag,
    name,
    props: { ...props },
    children: [],
    fiber,
  }),
  cloneNodeWithNewProps: withProps,
  cloneNodeWithNewChildren: (view: NativeView): NativeView => ({ ...view, children: [] }),
  cloneNodeWithNewChildrenAndProps: (view: NativeView, props: object): NativeView => ({
    ...withProps(view, props),
    children: [],
  }),
  createChildSet: (): NativeView[] => [],
  appendChild: ({ children }: NativeView, child: NativeView) => void children.push(child),
  appendChildToSet: (children: NativeView[], child: NativeView) => void children.push(child),
  completeRoot: (_root: number, children: NativeView[]) => {
    views = children;
    trackParents(views);
    if (!isLayoutPending) setTimeout(updateLayout);
    isLayoutPending = true;
  },
  registerEventHandler: (handler: SendEvent) => {
    sendEvent = handler;
  },
  dispatchCommand: () => {},
  sendAccessibilityEvent: (_view: NativeView) => {},
  unstable_getCurrentEventPriority: () => 0,
};
