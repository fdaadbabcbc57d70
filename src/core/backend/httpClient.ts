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

/** False if the server has rejected the request itself: it would do so again. */
export const isTemporaryError = (error: unknown) =>
  !axios.isAxiosError(error) || !error.response || error.response.status >= 500;

/** Thrown if a request was rejected because of an expired token, and there is no new one now. */
export class TokenNotRefreshed extends Error {}

/** False if the server has certainly not processed a request that failed. */
export const mayHaveArrived = (error: unknown) =>
  isTemporaryError(error) && !(error instanceof TokenNotRefreshed);

export const isUnauthorized = (error: unknown) => axios.isAxiosError(error) && error.response?.status === 401;
