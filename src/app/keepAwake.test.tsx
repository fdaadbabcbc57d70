import { act, fireEvent, screen } from '@testing-library/react';
import type { UnknownAction } from 'redux';
import { openLoadingModal } from '@/core/navigation/loadingModal';
import { navigateBack, navigateTo } from '@/core/navigation/navigator';
import { renderScreens } from '@/core/navigation/testing';
import { runWorkers } from '@/core/workers/testing';
import { getInsurancesRefreshErrorAction } from '@/policies/model/actions';
import { RefreshInsurancesModal } from '@/policies/screens/refresh/RefreshInsurancesModal';
import { uploadFileError, uploadFileLoading } from '@/requests/actions';
import { getActiveFormId } from '@/requests/selectors';
import { useUploadSession } from '@/requests/uploads/useUploadSession';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { rootReducer } from './store/rootReducer';

/** The screen stays on while there are any. */
const mockTags = new Set<string>();

jest.mock('@/platform/lifecycle/keepAwake', () => jest.requireActual('../platform/lifecycle/keepAwake.ts'));
jest.mock('expo-keep-awake', () => ({
  activateKeepAwakeAsync: async (tag: string) => void mockTags.add(tag),
  deactivateKeepAwake: async (tag: string) => void mockTags.delete(tag),
}));

const Requests = () => {
  useUploadSession();
  return null;
};

const start = () => {
  const store = runWorkers(rootReducer, function* () {});
  renderScreens(
    { Main: null, LoadingModal, refreshInsurancesModal: RefreshInsurancesModal, Requests },
    store,
  );
  return {
    dispatch: (action: UnknownAction) => act(() => void store.dispatch(action)),
    getForm: () => getActiveFormId(store.getState()),
  };
};

const isAwake = async () => {
  await act(async () => {});
  return mockTags.size > 0;
};

test('the screen stays on until the last of two loading modals has closed', async () => {
  start();
  let closeModals: (() => void)[] = [];
  act(() => void (closeModals = [openLoadingModal(), openLoadingModal()]));
  act(closeModals[0]);
  expect(await isAwake()).toBe(true);
  act(closeModals[1]);
  expect(await isAwake()).toBe(false);
});

const ends = {
  fails: (fail: () => void) => fail(),
  'is abandoned': () => act(() => navigateBack()),
};

describe.each(Object.entries(ends))('the screen stays on until', (name, end) => {
  test(`a refresh of the policies ${name}`, async () => {
    const { dispatch } = start();
    act(() => navigateTo('refreshInsurancesModal'));
    expect(await isAwake()).toBe(false);
    fireEvent.click(screen.getByText('Aggiorna'));
    expect(await isAwake()).toBe(true);
    end(() => dispatch(getInsurancesRefreshErrorAction()));
    expect(await isAwake()).toBe(false);
  });

  test(`an upload ${name}`, async () => {
    const { dispatch, getForm } = start();
    act(() => navigateTo('Requests', {} as never));
    const form = getForm();
    const document = { name: 'foto.jpg', type: 'image/jpeg', size: 4, uri: 'foto' };
    dispatch(uploadFileLoading({ form, field: 'files', document }));
    expect(await isAwake()).toBe(true);
    end(() => dispatch(uploadFileError(form, 'foto.jpg')));
    expect(await isAwake()).toBe(false);
  });
});
