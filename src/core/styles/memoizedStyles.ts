import { isDeepEqual } from '../isDeepEqual';

interface Sheet<Styles, Options> {
  styles: Styles;
  options?: Options;
}

/** Builds a style sheet once for each layout, and again only when `options` change. */
export const getMemoizedComponentStyles = <Styles, Options = undefined>(
  build: (isTablet: boolean, options?: Options) => Styles,
) => {
  const sheets: { tablet?: Sheet<Styles, Options>; smartphone?: Sheet<Styles, Options> } = {};

  return (isTablet = false, options?: Options): Styles => {
    const layout = isTablet ? 'tablet' : 'smartphone';
    const cached = sheets[layout];
    if (cached && isDeepEqual(cached.options, options)) return cached.styles;

    const styles = build(isTablet, options);
    sheets[layout] = { styles, options };
    return styles;
  };
};
