/** Maximum of the system's font scale. Titles, and texts in tight layouts, scale less. */
export const maxFontScale = 1.5;
export const maxTitleFontScale = 1.2;
