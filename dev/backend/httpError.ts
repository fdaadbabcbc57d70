import type { ErrorRequestHandler } from 'express';

/** Throw it in any service to respond with this status and body. */
export class HttpError extends Error {
  constructor(
    readonly status: number,
    readonly body: object,
  ) {
    super(JSON.stringify(body));
  }
}

export const throwHttpError = (status: number, text: string): never => {
  throw new HttpError(status, { DescrizioneErrore: text });
};

export const handleHttpErrors: ErrorRequestHandler = (error, request, response, next) => {
  if (!(error instanceof HttpError)) return next(error);
  response.status(error.status).json(error.body);
};
