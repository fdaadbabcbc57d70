/** How far the system's font scale may enlarge a text; titles, and texts that a layout stands on, grow less. */
export const maxFontScale = 1.5;
export const maxTitleFontScale = 1.2;
