import type { Request } from 'express';

export const originOf = ({ protocol, headers }: Request) => `${protocol}://${headers.host}`;
