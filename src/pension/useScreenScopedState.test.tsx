import { act, screen } from '@testing-library/react';
import { navigateTo } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { swipeBack } from '@/core/navigation/testing';
import { beginOpenRequestAction } from './actions';
import { renderPensionScreens } from './testing';
import { useScreenScopedState } from './useScreenScopedState';

jest.useFakeTimers();

const Request = ({ route: { key, params } }: RouteProps<'OpenRequestDetail'>) => {
  const begin = beginOpenRequestAction(`${key}/${params.insuranceNumber}`, params);
  return <p>{useScreenScopedState('openRequestForm', begin)?.policy?.insuranceNumber}</p>;
};

test('a request belongs to the policy that its screen was last opened for, and is reset with the screen', () => {
  const { getState } = renderPensionScreens({ OpenRequestDetail: Request });
  for (const insuranceNumber of ['1', '2']) {
    act(() => navigateTo(Screens.openRequestDetail, { insuranceNumber }));
    expect(screen.getByText(insuranceNumber)).toBeTruthy();
  }
  act(() => swipeBack());
  expect(getState().iorp.openRequestForm).toEqual({});
});
