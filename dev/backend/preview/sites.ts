import type { RequestHandler } from 'express';

const escape = (text: unknown) => String(text).replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** Mock of the web sites that the app opens: shows the requested path and its parameters. */
export const showSite: RequestHandler = ({ baseUrl, path, query, body }, response) => {
  const given = Object.entries({ ...query, ...body });
  const rows = given.map(([name, value]) => `<dt>${escape(name)}</dt><dd>${escape(value)}</dd>`);
  response.send(
    `<!doctype html>
<html lang="it">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width" />
  <title>Sito</title>
  <style>
    body { margin: 24px; font: 16px/1.5 sans-serif; overflow-wrap: anywhere }
    dt { font-weight: bold }
  </style>
  <h1>${escape(baseUrl + path)}</h1>
  <dl>${rows.join('')}</dl>
</html>`,
  );
};

/** Renders a page with the document's name and its policy. */
export const drawDocument = (name: unknown, policy: unknown) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 210 297" width="840" height="1188" font-family="sans-serif">
  <rect width="210" height="297" fill="#fff" stroke="#ccc" />
  <text x="20" y="35" font-size="10" font-weight="bold">Documento ${escape(name)}</text>
  <text x="20" y="48" font-size="7">Polizza ${escape(policy)}</text>
  <path d="M20 65h170M20 75h170M20 85h170M20 95h110M20 115h170M20 125h170M20 135h60" stroke="#bbb" stroke-width="3" />
</svg>`;

/** Mock of the public documents. */
export const showNotice: RequestHandler = ({ path }, response) => {
  response.type('svg').send(drawDocument(path.split('/').at(-1), 'qualsiasi'));
};

/** Mock of the policies' documents. */
export const showDocument: RequestHandler = ({ query }, response) => {
  response.type('svg').send(drawDocument(query.documento, query.polizza));
};
