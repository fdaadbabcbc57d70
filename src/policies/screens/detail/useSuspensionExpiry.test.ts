import { renderHook } from '@testing-library/react';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { mockStore } from '@/core/testing';
import { useSuspensionExpiry } from './useSuspensionExpiry';

const { auto, travel } = InsuranceTypes;

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-06-15T12:00:00') }));

test.each<[string | undefined, InsuranceTypes, string | undefined, string | undefined]>([
  ['16/06/2025', auto, undefined, '16/12/2026'],
  ['16/07/2025', auto, undefined, undefined],
  ['31/08/2025', auto, undefined, undefined],
  ['31/03/2025', auto, undefined, '30/09/2026'],
  ['01/12/2024', auto, undefined, '01/06/2026'],
  ['13/11/2024', auto, undefined, undefined],
  ['16/06/2025', travel, undefined, undefined],
  ['N.D.', auto, undefined, undefined],
  [undefined, auto, undefined, undefined],
  ['16/06/2025', auto, '2026-06-12T13:00:00', undefined],
  ['16/06/2025', auto, '2026-06-12T12:00:00', '16/12/2026'],
])(
  'a suspension of %s (kind %s, last reminder %s) reminds of its end on %s',
  (suspensionDate, type, lastSeenSuspensionExpiryDate, expected) => {
    const { actions, wrapper } = mockStore({ insurances: { lastSeenSuspensionExpiryDate } });
    const { result } = renderHook(() => useSuspensionExpiry({ type, suspensionDate }), { wrapper });
    expect(result.current).toMatchObject({ expiry: expected, isShown: expected !== undefined });
    expect(actions).toHaveLength(expected ? 1 : 0);
  },
);
