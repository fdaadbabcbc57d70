/** Reads the records of a list. One that can't be read is left out, and costs no other its place. */
export const readEach = <Record, Read>(records: readonly Record[], read: (record: Record) => Read): Read[] =>
  records.flatMap((record) => {
    try {
      return [read(record)];
    } catch {
      return [];
    }
  });
