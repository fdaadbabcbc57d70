import { type ComponentType, Suspense, use, useState } from 'react';
import type { RouteName } from './routes';

type LazyParts = typeof import('../lazyParts');

let loaded: LazyParts | undefined;
let loading: Promise<LazyParts> | undefined;

/** Call after the login screen has rendered. */
export const loadLazyParts = () =>
  (loading ??= import('../lazyParts').then(
    (parts) => (loaded = parts),
    (error) => {
      loading = undefined;
      throw error;
    },
  ));

/** Screen from the lazy parts. Renders synchronously once they have loaded. */
export const lazyScreen = (pick: (parts: LazyParts) => ComponentType<never>) => {
  const Loaded = ({ parts, props }: { parts: Promise<LazyParts>; props: object }) => {
    const Screen = pick(loaded ?? use(parts)) as ComponentType<object>;
    return <Screen {...props} />;
  };
  return function LazyScreen(props: object) {
    // `useState` keeps one promise per mount: after an error, the next mount loads again.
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
