/**
 * Returns a function that gives each item of a list its own React key, also if the backend has sent one
 * twice: with equal keys, removed rows would stay on the screen.
 */
export const createKeyExtractor = <Item>(items: readonly Item[], getId: (item: Item) => string) => {
  const counts = new Map<string, number>();
  const keys = new Map<Item, string>();
  for (const item of items) {
    const id = getId(item);
    const count = counts.get(id) ?? 0;
    counts.set(id, count + 1);
    keys.set(item, count ? `${id} ${count}` : id);
  }
  return (item: Item) => keys.get(item) ?? getId(item);
};
