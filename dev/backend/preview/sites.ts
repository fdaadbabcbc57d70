import type { RequestHandler } from 'express';

const escape = (text: unknown) => String(text).replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** Stands for the web sites that the app opens: tells which page was asked for, and with what. */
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
