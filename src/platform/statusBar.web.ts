import type { ColorValue, StatusBarStyle } from 'react-native';

/** Browsers on phones take the colour behind their bar from the page, and its contrast by themselves. */
export const paintStatusBar = (_content: StatusBarStyle, background: ColorValue) => {
  const name = 'theme-color';
  const meta =
    document.querySelector<HTMLMetaElement>(`meta[name="${name}"]`) ?? document.createElement('meta');
  Object.assign(meta, { name, content: String(background) });
  document.head.append(meta);
};
