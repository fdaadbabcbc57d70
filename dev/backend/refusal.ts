import type { ErrorRequestHandler } from 'express';

/** Thrown by any service to answer with this status and body. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: object,
  ) {
    super(JSON.stringify(body));
  }
}

export const refuse = (status: number, text: string): never => {
  throw new Refusal(status, { DescrizioneErrore: text });
};

export const answerRefusals: ErrorRequestHandler = (error, request, response, next) => {
  if (!(error instanceof Refusal)) return next(error);
  response.status(error.status).json(error.body);
};
