import type { ComponentType } from 'react';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import { drawScreens } from '@/core/navigation/testing';
import { useAppSelector } from '@/core/state';
import type { ClaimPageProps } from './host/claimPageProps';
import type { ClaimDraft } from './models/claimDraft';
import { accidentReducer } from './reducer';

/** Draws a page of a claim that keeps its answers, and these screens once the page opens them. */
export const drawClaimPage = (
  Page: ComponentType<ClaimPageProps>,
  draft: ClaimDraft = {},
  screens: Record<string, ComponentType<any> | null> = {},
  upload: Partial<ClaimPageProps['upload']> = { files: [] },
) => {
  const store = createStore(combineReducers({ openAccident: accidentReducer }), {
    openAccident: { load: false, ...draft },
  });
  const turns = { goToNextPage: jest.fn(), goToPrevPage: jest.fn(), chooseAccidentType: jest.fn() };
  const OpenAccidentDetail = () => {
    const openAccident = useAppSelector((state) => state.openAccident);
    return <Page {...turns} openAccident={openAccident} upload={upload as ClaimPageProps['upload']} />;
  };
  drawScreens({ OpenAccidentDetail, ...screens }, store);
  return { ...turns, dispatch: store.dispatch, getDraft: () => store.getState().openAccident };
};
