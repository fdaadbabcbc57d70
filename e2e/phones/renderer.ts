import { type Frame, layOut } from './layout';

/** What React Native asks the phone to draw. */
export interface NativeView {
  tag: number;
  name: string;
  /** With all its styles. */
  props: Record<string, any>;
  children: NativeView[];
  /** React's own record of it. */
  fiber: any;
}

type SendEvent = (fiber: unknown, type: string, event: object) => void;

let drawn: NativeView[] = [];
let frames = new Map<number, Frame>();
let sendEvent: SendEvent;
let isLayoutPending = false;

export const getDrawnViews = () => drawn;

/** Where a view lies on the screen as long as nothing is scrolled. */
export const frameOf = ({ tag }: NativeView): Frame => frames.get(tag) ?? { x: 0, y: 0, width: 0, height: 0 };

/** Presses a view as screen readers do. */
export const sendPress = ({ fiber }: NativeView) => sendEvent(fiber, 'topClick', {});

const updateLayout = () => {
  isLayoutPending = false;
  const earlier = frames;
  frames = layOut(drawn);

  const reportSize = (view: NativeView) => {
    const { width, height } = frameOf(view);
    const known = earlier.get(view.tag);
    if (view.props.onLayout && (known?.width !== width || known.height !== height))
      sendEvent(view.fiber, 'topLayout', { layout: { x: 0, y: 0, width, height } });
    view.children.forEach(reportSize);
  };
  drawn.forEach(reportSize);
};

const withProps = (view: NativeView, props: object): NativeView => ({
  ...view,
  props: { ...view.props, ...props },
});

/** The native side of React Native's renderer. A view never changes: React replaces it by a clone. */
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
    drawn = children;
    if (!isLayoutPending) setTimeout(updateLayout);
    isLayoutPending = true;
  },
  registerEventHandler: (handler: SendEvent) => {
    sendEvent = handler;
  },
  dispatchCommand: () => {},
  unstable_getCurrentEventPriority: () => 0,
};
