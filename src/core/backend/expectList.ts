/** The list of an answer. A missing one is empty where the answer tells of success, and a failure anywhere else. */
export const expectList = <Item>(list: Item[] | undefined, isSuccess: boolean) => {
  if (!list && !isSuccess) throw new Error('The backend gave no list');
  return list ?? [];
};
