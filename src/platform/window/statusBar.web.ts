import type { ColorValue, StatusBarStyle } from 'react-native';

/**
 * Browsers on phones take the colour of their status bar from this tag, and choose the text colour
 * themselves.
 */
export const paintStatusBar = (_content: StatusBarStyle, background: ColorValue) => {
  const name = 'theme-color';
  const meta =
    document.querySelector<HTMLMetaElement>(`meta[name="${name}"]`) ?? document.createElement('meta');
  Object.assign(meta, { name, content: String(background) });
  document.head.append(meta);
};
