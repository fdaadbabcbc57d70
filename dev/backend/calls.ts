import type { RequestHandler } from 'express';

export interface ReceivedCall {
  method: string;
  path: string;
  params: Record<string, any>;
  headers: Record<string, string | string[] | undefined>;
}

/** What the next calls of a path meet in place of their answer, or before it. */
export interface Trouble {
  /** A part of the path. */
  path: string;
  status?: number;
  body?: unknown;
  delayMs?: number;
  drop?: boolean;
  /** Once, unless told. */
  times?: number;
}

export const createCalls = () => {
  const received: ReceivedCall[] = [];
  const troubles: Trouble[] = [];

  const takeTrouble = (path: string) => {
    const index = troubles.findIndex((trouble) => path.includes(trouble.path));
    if (index < 0) return undefined;
    const trouble = troubles[index];
    trouble.times = (trouble.times ?? 1) - 1;
    if (trouble.times <= 0) troubles.splice(index, 1);
    return trouble;
  };

  const meet: RequestHandler = async (request, response, next) => {
    const { method, path, query, body, headers } = request;
    received.push({ method, path, params: { ...query, ...body }, headers });

    const trouble = takeTrouble(path);
    if (trouble?.delayMs) await new Promise((resolve) => setTimeout(resolve, trouble.delayMs));
    if (trouble?.drop) request.socket.destroy();
    else if (trouble?.status || trouble?.body !== undefined)
      response.status(trouble.status ?? 200).json(trouble.body ?? {});
    else next();
  };

  return {
    meet,
    trouble: (trouble: Trouble) => troubles.push(trouble),
    received: (part = '') => received.filter(({ path }) => path.includes(part)),
    clear: () => {
      received.length = 0;
      troubles.length = 0;
    },
  };
};

export type Calls = ReturnType<typeof createCalls>;
