import { TitilliumWeb_300Light } from '@expo-google-fonts/titillium-web/300Light';
import { TitilliumWeb_400Regular } from '@expo-google-fonts/titillium-web/400Regular';
import { TitilliumWeb_700Bold } from '@expo-google-fonts/titillium-web/700Bold';

const faces = {
  'TitilliumWeb-Bold': TitilliumWeb_700Bold,
  'TitilliumWeb-Regular': TitilliumWeb_400Regular,
  'TitilliumWeb-Light': TitilliumWeb_300Light,
};

const sheet = document.createElement('style');
sheet.textContent = Object.entries(faces)
  .map(([family, file]) => `@font-face{font-family:"${family}";src:url("${file}");font-display:swap}`)
  .join('');
document.head.append(sheet);

// Browsers load a font only when a text needs it, and hide that text meanwhile.
Object.keys(faces).forEach((family) => document.fonts?.load(`16px "${family}"`).catch(() => {}));

/** The browser replaces the font by itself. */
export const useFontsReady = () => true;
