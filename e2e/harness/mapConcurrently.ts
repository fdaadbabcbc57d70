/** Maps the items in order, with at most `limit` pending at a time. */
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
