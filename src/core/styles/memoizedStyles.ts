export declare function getMemoizedComponentStyles<Styles, Options = undefined>(
  build: (isTablet: boolean, options?: Options) => Styles,
): (isTablet?: boolean, options?: Options) => Styles;
