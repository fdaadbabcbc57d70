import type { ComponentType } from 'react';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import { renderScreens } from '@/core/navigation/testing';
import { type RootState, useAppSelector } from '@/core/state';
import { areFilesReady, type FilesViewModel } from '@/requests/uploads/files';
import type { UploadSession } from '@/requests/uploads/useUploadSession';
import type { ClaimPageProps } from './host/claimPageProps';
import type { ClaimDraft } from './models/claimDraft';
import { accidentReducer } from './reducer';

interface RenderOptions {
  /** Screens that the page can open. */
  screens?: Record<string, ComponentType<any> | null>;
  files?: FilesViewModel[];
  auth?: Partial<RootState['auth']>;
}

/** Renders a claim page with a store that keeps its answers. */
export const renderClaimPage = (
  Page: ComponentType<ClaimPageProps>,
  draft: ClaimDraft = {},
  { screens, files = [], auth = {} }: RenderOptions = {},
) => {
  const reducer = combineReducers({
    openAccident: accidentReducer,
    auth: () => auth,
    mock: () => ({}),
  });
  const store = createStore(reducer, { openAccident: { load: false, ...draft } });
  const pageNavigation = {
    goToNextPage: jest.fn(),
    goToPrevPage: jest.fn(),
    onExitPress: jest.fn(),
    chooseAccidentType: jest.fn(),
  };
  const upload = {
    files,
    filesOf: () => files,
    areReady: (...required: string[]) => areFilesReady(files, ...required),
  } as unknown as UploadSession;
  const OpenAccidentDetail = () => {
    const openAccident = useAppSelector((state) => state.openAccident);
    return <Page {...pageNavigation} openAccident={openAccident} upload={upload} />;
  };
  renderScreens({ OpenAccidentDetail, ...screens }, store);
  return { ...pageNavigation, dispatch: store.dispatch, getDraft: () => store.getState().openAccident };
};
