import type { Page } from '@playwright/test';
import type { ParamsOf } from '@/core/navigation/routeParams';
import type { ScreenName } from '@/core/navigation/screens';

interface Fiber {
  return?: Fiber;
  memoizedProps?: { navigation?: { navigate: (name: string, params?: object) => void } };
}

/**
 * Opens a screen directly, without the buttons that open it. Parameters are serialized, so they can't contain
 * functions.
 */
export const openRoute = <Name extends ScreenName>(page: Page, name: Name, ...[params]: ParamsOf<Name>) =>
  page.evaluate(
    ([route, given]) => {
      // The top screen is last in the DOM. React stores each element's fiber on it, through which the
      // navigation is found.
      const elements = [...document.querySelectorAll('#root *')].reverse();
      const key = Object.keys(elements[0]).find((name) => name.startsWith('__reactFiber$'))!;
      for (const element of elements) {
        let fiber = (element as unknown as Record<string, Fiber | undefined>)[key];
        while (fiber && !fiber.memoizedProps?.navigation?.navigate) fiber = fiber.return;
        if (fiber) return fiber.memoizedProps!.navigation!.navigate(route, given);
      }
      throw new Error('No screen is open');
    },
    [name, params as object | undefined] as const,
  );
