import type { ComponentType } from 'react';
import type { Answers } from '@/core/backend/testing';
import { openForms } from '@/requests/testing';
import { iorpReducer } from './reducer';
import { actionWatcher } from './watcher';

export { press } from '@/requests/testing';

/** Screens of a pension with the workers behind them, over a backend that gives these answers. */
export const openPension = (screens: Record<string, ComponentType<any> | null>, answers: Answers = {}) =>
  openForms({
    customer: { Nome: 'Anna', Cognome: 'Bianchi', CodiceAgenzia: '120' },
    screens,
    answers,
    slices: { iorp: iorpReducer },
    watchers: [actionWatcher],
  });
