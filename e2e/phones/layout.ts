import type { NativeView } from './renderer';
import { screen } from './screen';

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** The layout engine that React Native uses. */
let yoga: any;
let config: any;

/** By style name: sets the value on a node of the engine. */
const setters: Record<string, (node: any, value: any) => void> = {};

const values = [
  ...['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight'],
  ...['flex', 'flexGrow', 'flexShrink', 'flexBasis', 'aspectRatio'],
];

/** The engine's setter, and the prefix of its constants: "space-between" is `JUSTIFY_SPACE_BETWEEN`. */
const keywords = {
  alignContent: ['setAlignContent', 'ALIGN'],
  alignItems: ['setAlignItems', 'ALIGN'],
  alignSelf: ['setAlignSelf', 'ALIGN'],
  display: ['setDisplay', 'DISPLAY'],
  flexDirection: ['setFlexDirection', 'FLEX_DIRECTION'],
  flexWrap: ['setFlexWrap', 'WRAP'],
  justifyContent: ['setJustifyContent', 'JUSTIFY'],
  overflow: ['setOverflow', 'OVERFLOW'],
  position: ['setPositionType', 'POSITION_TYPE'],
};

const sides = ['Left', 'Right', 'Top', 'Bottom', 'Start', 'End'];

const fillSetters = () => {
  for (const name of values) {
    const setter = `set${name[0].toUpperCase()}${name.slice(1)}`;
    setters[name] = (node, value) => node[setter](value);
  }
  for (const [name, [setter, prefix]] of Object.entries(keywords)) {
    setters[name] = (node, value: string) => {
      const keyword = value === 'nowrap' ? 'NO_WRAP' : value.toUpperCase().replaceAll('-', '_');
      node[setter](yoga[`${prefix}_${keyword}`]);
    };
  }
  for (const name of ['', 'Horizontal', 'Vertical', ...sides]) {
    const edge = yoga[`EDGE_${name.toUpperCase() || 'ALL'}`];
    setters[`margin${name}`] = (node, value) => node.setMargin(edge, value);
    setters[`padding${name}`] = (node, value) => node.setPadding(edge, value);
    setters[`border${name}Width`] = (node, value) => node.setBorder(edge, value);
    if (sides.includes(name)) setters[name.toLowerCase()] = (node, value) => node.setPosition(edge, value);
  }
  setters.gap = (node, value) => node.setGap(yoga.GUTTER_ALL, value);
  setters.rowGap = (node, value) => node.setGap(yoga.GUTTER_ROW, value);
  setters.columnGap = (node, value) => node.setGap(yoga.GUTTER_COLUMN, value);
};

/** Must be awaited before the first render. */
export const loadLayout = async () => {
  yoga = await jest.requireActual('yoga-layout/load').loadYoga();
  config = yoga.Config.create();
  // React Native sets it, too.
  config.setErrata(yoga.ERRATA_ALL);
  fillSetters();
};

/** Average size of a letter of the app's font, relative to the font size. */
const LETTER_WIDTH = 0.5;
const LINE_HEIGHT = 1.52;

export const textOf = ({ name, props, children }: NativeView): string =>
  name === 'RCTRawText' ? String(props.text) : children.map(textOf).join('');

const fontSizeOf = ({ props, children }: NativeView): number =>
  Math.max(props.fontSize ?? 0, ...children.map(fontSizeOf));

const measureText = (view: NativeView) => (available: number, mode: number) => {
  const { lineHeight, numberOfLines, placeholder = '', text = '' } = view.props;
  const fontSize = fontSizeOf(view) || 14;
  const paragraphs: string[] = (textOf(view) || text || placeholder).split('\n');
  const widths = paragraphs.map(({ length }) => length * fontSize * LETTER_WIDTH);
  const widest = Math.max(...widths);
  const width = mode === yoga.MEASURE_MODE_UNDEFINED ? widest : available;
  const lines = widths.reduce((sum, length) => sum + Math.max(1, Math.ceil(length / width)), 0);
  return {
    width: mode === yoga.MEASURE_MODE_EXACTLY ? width : Math.min(widest, width),
    height: Math.min(lines, numberOfLines || Infinity) * (lineHeight ?? fontSize * LINE_HEIGHT),
  };
};

const isText = ({ name }: NativeView) => name === 'RCTText' || name.includes('TextInput');

/** Modals cover the whole screen, wherever they are rendered. */
export const isModal = ({ name }: NativeView) => name.includes('ModalHostView');

export const isScrollView = ({ name }: NativeView) => name.endsWith('ScrollView');

const childrenOf = (view: NativeView) => (isText(view) ? [] : view.children);

const createNode = (view: NativeView) => {
  const node = yoga.Node.create(config);
  for (const [name, value] of Object.entries(view.props)) {
    if (value !== null && value !== undefined) setters[name]?.(node, value);
  }
  if (isScrollView(view)) node.setOverflow(yoga.OVERFLOW_SCROLL);
  if (isText(view)) node.setMeasureFunc(measureText(view));
  if (isModal(view)) {
    node.setPositionType(yoga.POSITION_TYPE_ABSOLUTE);
    node.setWidth(screen.width);
    node.setHeight(screen.height);
  }
  childrenOf(view).forEach((child, index) => node.insertChild(createNode(child), index));
  return node;
};

/** Calculates the frame of each view, by its tag. */
export const layOut = (views: NativeView[]) => {
  const frames = new Map<number, Frame>();

  const place = (view: NativeView, node: any, parent: { x: number; y: number }) => {
    const { left, top, width, height } = node.getComputedLayout();
    const { translateX = 0, translateY = 0 } = Object.assign({}, ...(view.props.transform ?? []));
    const [x, y] = isModal(view) ? [0, 0] : [parent.x + left + translateX, parent.y + top + translateY];
    frames.set(view.tag, { x, y, width, height });
    childrenOf(view).forEach((child, index) => place(child, node.getChild(index), { x, y }));
  };

  for (const view of views) {
    const node = createNode(view);
    node.calculateLayout(screen.width, screen.height, yoga.DIRECTION_LTR);
    place(view, node, { x: 0, y: 0 });
    node.freeRecursive();
  }
  return frames;
};
