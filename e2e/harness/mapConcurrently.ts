/** Works through the items in their order, so many of them at the same time. */
export const mapConcurrently = async <Item, Result>(
  limit: number,
  items: Item[],
  work: (item: Item) => Promise<Result>,
) => {
  const results: Result[] = [];
  const waiting = items.entries();
  const workOn = async () => {
    for (const [index, item] of waiting) results[index] = await work(item);
  };
  await Promise.all(Array.from({ length: limit }, workOn));
  return results;
};
