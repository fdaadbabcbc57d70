export interface LoadState<Data = undefined> {
  loading: boolean;
  error: boolean;
  data?: Data;
}

export const idle = { loading: false, error: false };
export const loading = { loading: true, error: false };
export const failed = { loading: false, error: true };
