import type { ComponentType } from 'react';
import type { MockResponses } from '@/core/backend/testing';
import { renderForms } from '@/requests/testing';
import { iorpReducer } from './reducer';
import { actionWatcher } from './watcher';

export { press } from '@/requests/testing';

/** Renders pension screens with their workers and a mocked backend. */
export const renderPensionScreens = (
  screens: Record<string, ComponentType<any> | null>,
  responses: MockResponses = {},
) =>
  renderForms({
    customer: { Nome: 'Anna', Cognome: 'Bianchi', CodiceAgenzia: '120' },
    screens,
    responses,
    slices: { iorp: iorpReducer },
    watchers: [actionWatcher],
  });
