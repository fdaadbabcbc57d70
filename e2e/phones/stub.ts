/** A mock with these members. All others are async functions that do nothing. */
export const stub = (members: object = {}) =>
  new Proxy(members as Record<string, unknown>, {
    get: (known, name: string) => {
      if (name in known || typeof name !== 'string' || ['then', '__esModule'].includes(name))
        return known[name];
      return (known[name] = async () => undefined);
    },
  });
