export const noInsets = { top: 0, right: 0, bottom: 0, left: 0 };
