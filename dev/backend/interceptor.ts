import type { NextFunction, RequestHandler, Response } from 'express';

export interface ReceivedCall {
  method: string;
  path: string;
  params: Record<string, any>;
  headers: Record<string, string | string[] | undefined>;
}

/** Fault injected into the next requests of a path: a delay, another response or a lost connection. */
export interface Fault {
  /** A part of the path, or a regular expression. */
  path: string;
  status?: number;
  body?: unknown;
  /** Sent as plain text, while `body` is sent as JSON. */
  text?: string;
  delayMs?: number;
  /** Delays the request until `release` is called. */
  hold?: boolean;
  /** Closes the connection before the request is handled. */
  drop?: boolean;
  /** Closes the connection after the request was handled. */
  dropResponse?: boolean;
  /** Responds with a list instead of an object, or with an object instead of a list. */
  swapShape?: boolean;
  /**
   * Responds with additional fields, and with `null` for empty texts. Applies to all requests that get no other
   * fault.
   */
  addFields?: boolean;
  /** Number of requests that get this fault, 1 by default. */
  times?: number;
}

const isRecord = (value: unknown) => typeof value === 'object' && value !== null && !Array.isArray(value);

/** The same content, as another version of the backend may write it. */
const withMoreFields = (content: unknown) =>
  JSON.parse(JSON.stringify(content), (_, value) => {
    if (isRecord(value)) return { message: 'OK', errorCode: '0', ...value };
    return value === '' ? null : value;
  });

/** Sends the start of a response first: browsers retry a request that is cut off before any response. */
const dropConnection = (response: Response) => {
  response.writeHead(200, { 'content-length': 2 }).write('{', () => response.destroy());
  return response;
};

/** Responds instead of the backend, or changes the backend's own response. */
const applyFault = (fault: Fault, response: Response, next: NextFunction) => {
  const { drop, dropResponse, swapShape, addFields, text, body, status } = fault;
  if (drop) dropConnection(response);
  else if (text !== undefined) response.status(status ?? 200).send(text);
  else if (body !== undefined || status) response.status(status ?? 200).json(body === undefined ? {} : body);
  else {
    const { json } = response;
    if (dropResponse) response.end = () => dropConnection(response);
    if (swapShape) response.json = (content) => json.call(response, Array.isArray(content) ? {} : []);
    if (addFields) {
      response.json = (content) => json.call(response, withMoreFields(content));
      // A response with status 204 can't have fields.
      response.sendStatus = (status) => response.status(status === 204 ? 200 : status).json({});
    }
    next();
  }
};

/** In ms. */
const MIN_SLOW_DELAY = 200;
const MAX_SLOW_DELAY = 3000;

const waitOnSlowNetwork = () => {
  const delay = MIN_SLOW_DELAY + Math.random() * (MAX_SLOW_DELAY - MIN_SLOW_DELAY);
  return new Promise((resolve) => setTimeout(resolve, delay));
};

export const createInterceptor = ({ isSlow = false } = {}) => {
  const received: ReceivedCall[] = [];
  const faults: Fault[] = [];
  const held: (() => void)[] = [];

  const takeFault = (path: string) => {
    const fitting = faults.filter((fault) => new RegExp(fault.path).test(path));
    const fault = fitting.find((one) => !one.addFields);
    if (!fault) return fitting.at(0);
    fault.times = (fault.times ?? 1) - 1;
    if (fault.times <= 0) faults.splice(faults.indexOf(fault), 1);
    return fault;
  };

  const interceptRequest: RequestHandler = async (request, response, next) => {
    const { method, path, query, body, headers } = request;
    received.push({ method, path, params: { ...query, ...body }, headers });

    const fault = takeFault(path);
    if (fault?.delayMs) await new Promise((resolve) => setTimeout(resolve, fault.delayMs));
    if (fault?.hold) await new Promise<void>((resolve) => held.push(resolve));
    if (isSlow) await waitOnSlowNetwork();
    if (fault) applyFault(fault, response, next);
    else next();
  };

  return {
    interceptRequest,
    injectFault: (fault: Fault) => faults.push(fault),
    /** Continues held requests, also those that are still to arrive. */
    release: () => {
      faults.forEach((fault) => (fault.hold = false));
      held.splice(0).forEach((resume) => resume());
    },
    received: (part = '') => received.filter(({ path }) => path.includes(part)),
    clear: () => {
      received.length = 0;
      faults.length = 0;
    },
  };
};

export type Interceptor = ReturnType<typeof createInterceptor>;
