/** Skips records that can't be read, so that a faulty one doesn't cost the whole list. */
export const readEach = <Record, Read>(records: readonly Record[], read: (record: Record) => Read): Read[] =>
  records.flatMap((record) => {
    try {
      return [read(record)];
    } catch (error) {
      // Logs only the message: the record contains personal data.
      if (__DEV__) console.warn('A record was skipped', String(error));
      return [];
    }
  });
