import {
  Fragment,
  type PropsWithChildren,
  type ReactNode,
  useEffect,
  useId,
  useRef,
  useSyncExternalStore,
} from 'react';
import { AccessibilityInfo, StyleSheet, View, type ViewInstance } from 'react-native';
import { useDialog } from '../accessibility/dialog';
import { createEmitter } from '../emitter';
import { OverlayContext } from './overlayContext';

const { emit, subscribe } = createEmitter();

/** By the id of the portal. */
const contents = new Map<string, ReactNode>();
let rendered: [string, ReactNode][] = [];

const update = () => {
  rendered = [...contents];
  emit();
};

/**
 * For a sheet that opens the camera, the photo library or the files: `PortalHost` renders it above all screens,
 * without the contexts of its own screen. There it needs no native modal. If a native modal closes while the photo
 * library is open above it, its empty window stays and takes all touches.
 */
export const Portal = ({ children }: PropsWithChildren) => {
  const id = useId();

  useEffect(() => {
    contents.set(id, children);
    update();
  }, [id, children]);

  useEffect(
    () => () => {
      contents.delete(id);
      update();
    },
    [id],
  );

  return null;
};

const ViewOverScreens = ({ children }: PropsWithChildren) => {
  const view = useRef<ViewInstance>(null);

  // Screen readers move to a native modal by themselves.
  useEffect(() => void AccessibilityInfo.sendAccessibilityEvent(view.current!, 'focus'), []);

  return (
    <View {...useDialog()} ref={view} style={StyleSheet.absoluteFill}>
      {children}
    </View>
  );
};

export const PortalHost = () => {
  const listed = useSyncExternalStore(subscribe, () => rendered);

  return (
    <OverlayContext value={ViewOverScreens}>
      {listed.map(([id, content]) => (
        <Fragment key={id}>{content}</Fragment>
      ))}
    </OverlayContext>
  );
};
