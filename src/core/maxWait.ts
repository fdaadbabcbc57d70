/** In ms. Nothing that the customer could do without keeps them waiting for longer. */
export const MAX_WAIT = 15_000;
