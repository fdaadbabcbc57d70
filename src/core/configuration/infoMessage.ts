export const ButtonInfoMessageColor = { yellow: 'yellow', blue: 'blue' } as const;

/** A message shown on some policies, set in the remote configuration. */
export interface InfoMessage {
  show?: boolean;
  color?: keyof typeof ButtonInfoMessageColor;
  messageHTML?: string;
  title?: string;
  /** Codes of the products that show the message, on policies that began after `validityDate`. */
  products?: string[];
  validityDate?: string;
}

/** Undefined for invalid JSON: the text is typed by hand in the remote configuration. */
export const parseInfoMessage = (text?: string): InfoMessage | undefined => {
  try {
    return text ? (JSON.parse(text) ?? undefined) : undefined;
  } catch {
    return undefined;
  }
};
