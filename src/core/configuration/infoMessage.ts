export const ButtonInfoMessageColor = { yellow: 'yellow', blue: 'blue' } as const;

/** A message that the companies place on some policies. */
export interface InfoMessage {
  show?: boolean;
  color?: keyof typeof ButtonInfoMessageColor;
  messageHTML?: string;
  title?: string;
  /** The products it concerns, and the day after which their policies must have begun. */
  products?: string[];
  validityDate?: string;
}

/** Typed by hand in the remote configuration: a text that is no JSON is no message. */
export const parseInfoMessage = (text?: string): InfoMessage | undefined => {
  try {
    return text ? (JSON.parse(text) ?? undefined) : undefined;
  } catch {
    return undefined;
  }
};
