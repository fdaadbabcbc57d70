import { put } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { readEach } from '@/core/backend/readEach';
import {
  type getAdsStatusLoadingAction,
  getAdsStatusSuccessAction,
  setAdsErrorAction,
  type setAdStatusByCodeLoadingAction,
  setAdStatusByCodeSuccessAction,
} from '../actions';
import { AdModel, type AdRecord } from '../models/ad';

interface Outcome {
  Success?: boolean | string;
  DescrizioneErrore?: string;
}

interface AdsResponse extends Outcome {
  Annunci?: { JakalaAnnuncio?: AdRecord[] };
}

export function* getAdsStatusLoading({ apiParams }: ReturnType<typeof getAdsStatusLoadingAction>) {
  try {
    const { Success, DescrizioneErrore, Annunci } = yield* fetchOrThrow<AdsResponse>(apiParams);
    yield* put(
      Success
        ? getAdsStatusSuccessAction(readEach(Annunci?.JakalaAnnuncio ?? [], (record) => new AdModel(record)))
        : setAdsErrorAction(DescrizioneErrore),
    );
  } catch (error) {
    yield* put(setAdsErrorAction(String(error)));
  }
}

export function* setAdStatusByCodeLoading({ apiParams }: ReturnType<typeof setAdStatusByCodeLoadingAction>) {
  try {
    const { Success, DescrizioneErrore } = yield* fetchOrThrow<Outcome>(apiParams);
    const isDone = Success && Success !== 'false';
    yield* put(isDone ? setAdStatusByCodeSuccessAction() : setAdsErrorAction(DescrizioneErrore));
  } catch (error) {
    yield* put(setAdsErrorAction(String(error)));
  }
}
