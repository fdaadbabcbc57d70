import { type PropsWithChildren, useMemo, useState } from 'react';
import { appI18n, IT } from './appI18n';
import { type Localization, LocalizationContext } from './localizationContext';

export const LocalizationProvider = ({ children }: PropsWithChildren) => {
  const [locale, setLocale] = useState<string>(IT);

  // Effects list `t` as a dependency: it may only change with the locale.
  const localization = useMemo<Localization>(
    () => ({
      t: (key, values) => appI18n.t(key, { locale, ...values }),
      locale,
      setLocale: (next) => {
        appI18n.locale = next;
        setLocale(next);
      },
    }),
    [locale],
  );

  return <LocalizationContext value={localization}>{children}</LocalizationContext>;
};
