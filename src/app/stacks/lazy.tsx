import { type ComponentType, Suspense, use, useState } from 'react';
import type { RouteName } from './routes';

type Later = typeof import('../lazyParts');

let loaded: Later | undefined;
let loading: Promise<Later> | undefined;

/** Called once the login screen has been drawn. */
export const loadLazyParts = () =>
  (loading ??= import('../lazyParts').then(
    (lazyScreen) => (loaded = lazyScreen),
    (error) => {
      loading = undefined;
      throw error;
    },
  ));

/** A screen out of what is loaded later; drawn at once when that has come. */
export const lazyScreen = (pick: (lazyScreen: Later) => ComponentType<never>) => {
  const Loaded = ({ parts, props }: { parts: Promise<Later>; props: object }) => {
    const Screen = pick(loaded ?? use(parts)) as ComponentType<object>;
    return <Screen {...props} />;
  };
  return function LaterScreen(props: object) {
    // A load that fails does so for this drawing; the next one begins anew.
    const [parts] = useState(loadLazyParts);
    return (
      <Suspense>
        <Loaded parts={parts} props={props} />
      </Suspense>
    );
  };
};

/** The routes of a table, each with its screen. */
export const lazyRoutes = <Look extends string>(table: Partial<Record<RouteName, Look>>) =>
  (Object.entries(table) as [RouteName, Look][]).map(([name, look]) => ({
    name,
    look,
    component: lazyScreen(({ screens }) => screens[name]),
  }));
