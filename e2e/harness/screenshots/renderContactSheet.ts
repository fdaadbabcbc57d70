import type { Browser } from '@playwright/test';

export interface Row {
  step: string;
  /** In Base64, one per device preset; undefined if the walk ended earlier on that device. */
  pictures: (string | undefined)[];
}

/** Two steps per row, with phones and tablets at a readable size. */
const STYLE = `
  body { display: grid; grid-template-columns: auto auto; gap: 20px; width: max-content; margin: 0; padding: 16px;
    background: #888; font: bold 18px sans-serif }
  figure { margin: 0 }
  figcaption { padding-bottom: 6px; color: white }
  div { display: flex; gap: 8px; align-items: start }
  img { zoom: 0.56 }
  img:last-child { zoom: 0.34 }
`;

const escape = (text: string) => text.replace(/[&<]/g, (sign) => `&#${sign.charCodeAt(0)};`);

const image = (picture?: string) => (picture ? `<img src="data:image/png;base64,${picture}">` : '<img>');

const draw = ({ step, pictures }: Row) =>
  `<figure><figcaption>${escape(step)}</figcaption><div>${pictures.map(image).join('')}</div></figure>`;

export const renderContactSheet = async (browser: Browser, rows: Row[], path: string) => {
  const page = await browser.newPage({ viewport: { width: 1600, height: 100 } });
  await page.setContent(`<!doctype html><style>${STYLE}</style>${rows.map(draw).join('')}`);
  await page.screenshot({ path, fullPage: true });
  await page.close();
};
