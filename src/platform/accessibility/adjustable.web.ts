import type { KeyboardEvent } from 'react';
import type { ItemPosition, Step } from './adjustable';

const keys: Partial<Record<string, 1 | -1>> = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 };

/** In browsers, the arrow keys change the item. */
export const adjustable = (step: Step, { now, max }: ItemPosition) =>
  ({
    role: 'slider',
    tabIndex: 0,
    'aria-valuemin': 1,
    'aria-valuemax': max,
    'aria-valuenow': now,
    onKeyDown: (event: KeyboardEvent) => {
      const by = keys[event.key];
      if (!by) return;
      event.preventDefault();
      step(by);
    },
  }) as const;
