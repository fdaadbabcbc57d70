/** Elements that had the focus, the latest last. The page's body means that none had it. */
let focusHistory: HTMLElement[] = [];

/** Last focused element of each covered part. */
const lastFocused = new WeakMap<HTMLElement, HTMLElement>();

const remember = (element: HTMLElement) => {
  focusHistory = [...focusHistory.filter((entry) => entry.isConnected && entry !== element), element];
};

const isCovered = (element: Element) => Boolean(element.closest('[inert]'));

const cover = (part: HTMLElement) => {
  const place = focusHistory.findLast((element) => element === document.body || part.contains(element));
  if (place) lastFocused.set(part, place);
  part.inert = true;
};

const follow = (changes: MutationRecord[]) => {
  // Some parts are hidden from the start.
  document.querySelectorAll<HTMLElement>('[aria-hidden="true"]:not([inert])').forEach(cover);
  const shown = changes
    .filter(({ type }) => type === 'attributes')
    .map(({ target }) => target as HTMLElement)
    .filter((part) => part.inert && part.getAttribute('aria-hidden') !== 'true');
  shown.forEach((part) => (part.inert = false));

  const focused = document.activeElement as HTMLElement;
  if (isCovered(focused)) focused.blur();
  if (document.activeElement === document.body) {
    shown.forEach((part) => lastFocused.get(part)?.focus({ preventScroll: true }));
  }
};

/**
 * Keeps the browser's keyboard focus out of screens covered by another one: parts with `aria-hidden` become
 * inert. They get the focus back when they are shown again.
 */
export const trapFocus = () => {
  document.addEventListener('focusin', ({ target }) => remember(target as HTMLElement));
  document.addEventListener('focusout', ({ target, relatedTarget }) => {
    if (!relatedTarget && !isCovered(target as Element)) remember(document.body);
  });
  new MutationObserver(follow).observe(document, {
    subtree: true,
    childList: true,
    attributeFilter: ['aria-hidden'],
  });
};
