/** Props for the scroll view of a modal: its scroll bar shows that the text goes on. */
export const visibleScrollBar = { persistentScrollbar: true } as const;
