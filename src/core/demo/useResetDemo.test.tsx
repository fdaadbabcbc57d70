import { act } from '@testing-library/react';
import { goBack, openApp, press } from '@/app/testing';
import { setUseMockDataRegFlow } from '@/core/demo/actions';

test.each(['Password dimenticata?', 'Registrati'])(
  'a demo that was started behind "%s" ends when that is left, though it has not arrived yet',
  async (way) => {
    const { dispatch, getState } = await openApp({ 'agents-lsn': () => new Promise(() => {}) }, '3');
    await press(way);
    await act(async () => dispatch(setUseMockDataRegFlow({ agentId: 'A300001' })));
    expect(getState().mock.useMockData).toBe(true);
    await goBack();
    expect(getState().mock.useMockData).toBe(false);
  },
);
