import { ciam } from './ciam';
import { cliente } from './cliente';
import type { Endpoints } from './endpoint';

/** One file for each family of services; each family adds its table here. */
export const endpoints: Endpoints = { ...ciam, ...cliente };
