/** A missing list counts as empty if the response reports success, and as an error otherwise. */
export const expectList = <Item>(list: Item[] | undefined, isSuccess: boolean) => {
  if (!list && !isSuccess) throw new Error('The backend gave no list');
  return list ?? [];
};
