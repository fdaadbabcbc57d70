import { type ComponentType, Suspense, use, useState } from 'react';
import type { RouteName } from './routes';

type Later = typeof import('../laterParts');

let loaded: Later | undefined;
let loading: Promise<Later> | undefined;

/** Called once the login screen has been drawn. */
export const loadLater = () =>
  (loading ??= import('../laterParts').then(
    (later) => (loaded = later),
    (error) => {
      loading = undefined;
      throw error;
    },
  ));

/** A screen out of what is loaded later; drawn at once when that has come. */
export const later = (pick: (later: Later) => ComponentType<never>) => {
  const Loaded = ({ parts, props }: { parts: Promise<Later>; props: object }) => {
    const Screen = pick(loaded ?? use(parts)) as ComponentType<object>;
    return <Screen {...props} />;
  };
  return function LaterScreen(props: object) {
    // A load that fails does so for this drawing; the next one begins anew.
    const [parts] = useState(loadLater);
    return (
      <Suspense>
        <Loaded parts={parts} props={props} />
      </Suspense>
    );
  };
};

/** The routes of a table, each with its screen. */
export const laterRoutes = <Look extends string>(table: Partial<Record<RouteName, Look>>) =>
  (Object.entries(table) as [RouteName, Look][]).map(([name, look]) => ({
    name,
    look,
    component: later(({ screens }) => screens[name]),
  }));
