import { renderHook } from '@testing-library/react';
import { mockStore } from '@/core/testing';
import { getInsurancesCardOpenAccident } from '@/policies/model/selectors/eligible';
import { useClaimablePolicies } from './useClaimablePolicies';

jest.mock('@/policies/model/selectors/eligible');

test('claims of a family that has no remote switch are offered', () => {
  const pets = { key: 'pets', data: [{}] } as ReturnType<typeof getInsurancesCardOpenAccident>[number];
  jest.mocked(getInsurancesCardOpenAccident).mockReturnValue([pets]);
  const { result } = renderHook(useClaimablePolicies, mockStore({}));
  expect(result.current).toEqual({ sections: [pets], unavailable: [] });
});
