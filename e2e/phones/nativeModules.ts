import { previewDocument } from '../../dev/backend/preview/document';
import { fabricUIManager, frameOf, type NativeView, parentOf } from './renderer';
import { insets, screen } from './screen';
import { stub } from './stub';

type Tell = (...numbers: number[]) => void;

const { configuration, settings, shell } = previewDocument({}, 'http://localhost');
process.env.EXPO_PUBLIC_SETTINGS = JSON.stringify(settings);

const dimensions = { ...screen, scale: 1, fontScale: 1 };
const pixels = { ...dimensions, densityDpi: 160 };

/** Every animation ends at once. */
const animations = stub({
  // Without it, Android's operations come one by one, as the iPhone's do.
  queueAndExecuteBatchedOperations: undefined,
  startAnimatingNode: (
    _id: number,
    _node: number,
    { toValue }: { toValue: number },
    onEnd: (result: object) => void,
  ) => setTimeout(() => onEnd({ finished: true, value: toValue })),
});

/** The modules that must return something. */
const mocks: Record<string, object> = {
  CommonsMethods: stub({ ...shell, configuration }),
  DeviceInfo: {
    getConstants: () => ({
      Dimensions: {
        window: dimensions,
        screen: dimensions,
        windowPhysicalPixels: pixels,
        screenPhysicalPixels: pixels,
      },
    }),
  },
  NativeAnimatedModule: animations,
  NativeAnimatedTurboModule: animations,
  NativeDOMCxx: {
    getBoundingClientRect: (view: NativeView) => {
      const { x, y, width, height } = frameOf(view);
      return [x, y, width, height];
    },
    getParentNode: (view: NativeView) => parentOf(view)?.fiber ?? null,
    linkRootNode: () => ({}),
    measure: (view: NativeView, tell: Tell) => {
      const { x, y, width, height } = frameOf(view);
      tell(x, y, width, height, x, y);
    },
    measureInWindow: (view: NativeView, tell: Tell) => {
      const { x, y, width, height } = frameOf(view);
      tell(x, y, width, height);
    },
  },
  PlatformConstants: {
    getConstants: () => ({ osVersion: '18.1', reactNativeVersion: {}, Version: 34 }),
  },
  RNCSafeAreaContext: {
    getConstants: () => ({
      initialWindowMetrics: { frame: { x: 0, y: 0, ...screen }, insets: { ...insets, left: 0, right: 0 } },
    }),
  },
};

/** React Native has a fallback for these. */
const isOptional = (name: string | symbol) => String(name).endsWith('Cxx');

/** Mocks of all native modules. Tests can replace their methods. */
export const nativeModules: Record<string, any> = new Proxy(mocks, {
  get: (known, name: string) => (known[name] ??= isOptional(name) ? undefined! : stub()),
});

Object.assign(globalThis, {
  __DEV__: true,
  window: globalThis,
  requestAnimationFrame: (draw: (time: number) => void) => setTimeout(() => draw(performance.now()), 16),
  cancelAnimationFrame: (id: number) => clearTimeout(id),
  RN$Bridgeless: true,
  RN$registerCallableModule: () => {},
  __nativeComponentRegistry__hasComponent: () => false,
  nativeFabricUIManager: fabricUIManager,
  nativeModuleProxy: nativeModules,
});
