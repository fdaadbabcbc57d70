import axios, { type AxiosRequestConfig, type AxiosResponse } from 'axios';

const TEN_MINUTES = 600_000;
const CANCEL_MESSAGE = 'Call aborted by the user';

export interface CallHandle {
  cancel: () => void;
  /** Can be called again to repeat the same request. */
  call: <Data>() => Promise<AxiosResponse<Data>>;
}

export const httpClient = axios.create({ timeout: TEN_MINUTES });

export const prepareCall = (request: AxiosRequestConfig): CallHandle => {
  const { token, cancel } = axios.CancelToken.source();
  return {
    cancel: () => cancel(CANCEL_MESSAGE),
    call: () => httpClient.request({ ...request, cancelToken: token }),
  };
};

export const isNetworkError = (error: unknown) => axios.isAxiosError(error) && !error.response;

const getStatus = (error: unknown) => (axios.isAxiosError(error) ? error.response?.status : undefined);

/** True if the server has rejected the request, instead of failing to process it. */
const isRejection = (error: unknown) => (getStatus(error) ?? 500) < 500;

/** The request took too long to arrive, or there were too many. */
const TEMPORARY_REJECTIONS: unknown[] = [408, 429];

/** False if the server would reject the same request again. */
export const isTemporaryError = (error: unknown) =>
  !isRejection(error) || TEMPORARY_REJECTIONS.includes(getStatus(error));

/** Thrown if a request was rejected because of an expired token, and there is no new one now. */
export class TokenNotRefreshed extends Error {}

/** False if the server has certainly not processed a request that failed. */
export const mayHaveArrived = (error: unknown) =>
  !isRejection(error) && !(error instanceof TokenNotRefreshed);

export const isUnauthorized = (error: unknown) => getStatus(error) === 401;
