import { act } from '@testing-library/react';
import { goBack, openApp, press } from '@/app/testing';
import { setUseMockDataRegFlow } from '@/core/demo/actions';

test.each(['Password dimenticata?', 'Registrati'])(
  'closing "%s" ends the demo that was started there, even while its data is loading',
  async (way) => {
    const { dispatch, getState } = await openApp({ 'agents-lsn': () => new Promise(() => {}) }, '3');
    await press(way);
    await act(async () => dispatch(setUseMockDataRegFlow({ agentId: 'A300001' })));
    expect(getState().mock.useMockData).toBe(true);
    await goBack();
    expect(getState().mock.useMockData).toBe(false);
  },
);
