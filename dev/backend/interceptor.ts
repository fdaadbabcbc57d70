import type { NextFunction, RequestHandler, Response } from 'express';

export interface ReceivedCall {
  method: string;
  path: string;
  params: Record<string, any>;
  headers: Record<string, string | string[] | undefined>;
}

/** What the next calls of a path meet in place of their answer, or before it. */
export interface Fault {
  /** A part of the path, or a pattern of it. */
  path: string;
  status?: number;
  body?: unknown;
  /** Sent as it stands, where `body` is sent as JSON. */
  text?: string;
  delayMs?: number;
  /** The connection is lost before the call is handled. */
  drop?: boolean;
  /** The connection is lost once the call has been handled. */
  dropResponse?: boolean;
  /** A list is answered in place of a record, and a record in place of a list. */
  swapShape?: boolean;
  /** Once, unless told. */
  times?: number;
}

/** Browsers send a call again by themselves unless its answer has begun. */
const dropConnection = (response: Response) => {
  response.writeHead(200, { 'content-length': 2 }).write('{', () => response.destroy());
  return response;
};

/** Answers in place of the backend, or spoils the answer that it is going to give. */
const applyFault = (trouble: Fault, response: Response, next: NextFunction) => {
  const { drop, dropResponse, swapShape, text, body, status } = trouble;
  if (drop) dropConnection(response);
  else if (text !== undefined) response.status(status ?? 200).send(text);
  else if (body !== undefined || status) response.status(status ?? 200).json(body === undefined ? {} : body);
  else {
    const { json } = response;
    if (dropResponse) response.end = () => dropConnection(response);
    if (swapShape) response.json = (answer) => json.call(response, Array.isArray(answer) ? {} : []);
    next();
  }
};

export const createInterceptor = () => {
  const received: ReceivedCall[] = [];
  const troubles: Fault[] = [];

  const takeFault = (path: string) => {
    const index = troubles.findIndex((trouble) => new RegExp(trouble.path).test(path));
    if (index < 0) return undefined;
    const trouble = troubles[index];
    trouble.times = (trouble.times ?? 1) - 1;
    if (trouble.times <= 0) troubles.splice(index, 1);
    return trouble;
  };

  const interceptRequest: RequestHandler = async (request, response, next) => {
    const { method, path, query, body, headers } = request;
    received.push({ method, path, params: { ...query, ...body }, headers });

    const trouble = takeFault(path);
    if (trouble?.delayMs) await new Promise((resolve) => setTimeout(resolve, trouble.delayMs));
    if (trouble) applyFault(trouble, response, next);
    else next();
  };

  return {
    meet: interceptRequest,
    trouble: (trouble: Fault) => troubles.push(trouble),
    received: (part = '') => received.filter(({ path }) => path.includes(part)),
    clear: () => {
      received.length = 0;
      troubles.length = 0;
    },
  };
};

export type Interceptor = ReturnType<typeof createInterceptor>;
