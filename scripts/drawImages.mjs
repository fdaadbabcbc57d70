// Creates the app's images: a PNG for each drawing in src/assets/drawings, and the variants below. Run it
// after changing a drawing.
import { mkdir, readFile, readdir, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';

const assets = fileURLToPath(new URL('../src/assets/', import.meta.url));
const scale = 3;

const blue = '#317ED9';
const yellow = '#F0B400';
const greyed = { [blue]: '#949494', [yellow]: '#C4C6C6' };

// Services that can be disabled have a grey variant.
const services = [
  'ic_carroattrezzo',
  'ic_servizio_clienti',
  'ic_telefono',
  'ic_aiuto_casa',
  'ic_telemedicina',
  'ic_sinistro_auto',
  'ic_sinistro_salute',
  'ic_sinistro_casa',
  'ic_prenota_medico',
  'ic_auto_sostitutiva',
  'ic_verifica_targa',
  'ic_cerca_servizi',
  'ic_archivio_sinsitri',
  'ic_scatola_nera',
  'ic_contatta_medico',
];

const large = {
  ic_garanzia_cristalli_big: 'ic_garanzia_cristalli',
  ic_archivio_sinistri_big: 'ic_archivio_sinsitri',
  ic_carrozzerie_big: 'ic_carrozzerie',
  ic_carrozzeria_QRT_big: 'ic_carrozzerie_QRT',
  ic_centri_liquidazione_big: 'ic_centri_liquidazione',
  ic_strutture_sanitarie_big: 'ic_strutture_sanitarie',
  ic_agenzie_big: 'ic_agenzie',
};

const markers = {
  ic_marker_carrozzeria: 'ic_carrozzerie',
  ic_marker_carrozzeriaQRT: 'ic_carrozzerie_QRT',
  ic_marker_dentist: 'ic_odontoiatrici_big',
  ic_marker_health_facility: 'ic_strutture_sanitarie',
  ic_marker_cld: 'ic_centri_liquidazione',
  ic_marker_agency: 'ic_agenzie',
  ic_marker_office: 'ic_agente_big',
};

const folders = {
  insurance_with_bin: 'insurance/with_bin/',
  insurance_with_edit: 'insurance/with_edit/',
};

const fileNames = { ic_marker_health_facility_default: 'ic_market_health_facility_default' };

const recolour = (svg, colours) => svg.replace(/#[0-9A-F]{6}\b/gi, (colour) => colours[colour] ?? colour);

const resize = (svg, size) => svg.replace(/width="\d+" height="\d+"/, `width="${size}" height="${size}"`);

/** Puts the drawing into a map pin. */
function pin(svg, { fill, ink, width }) {
  const symbol = recolour(svg, { [blue]: ink, [yellow]: ink })
    .replace(/^<svg[^>]*>/, '')
    .replace(/<\/svg>\s*$/, '');
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${width * 1.25}" viewBox="0 0 40 50">
    <path fill="${fill}" stroke="${ink}" stroke-width="1.5" stroke-linejoin="round"
      d="M20 48.5c-2-5-5.5-7.5-9.5-11.5a18.5 18.5 0 1 1 19 0c-4 4-7.5 6.5-9.5 11.5z"/>
    <g transform="translate(8 9)" fill="none" stroke="${ink}" stroke-width="1.5"
      stroke-linecap="round" stroke-linejoin="round">${symbol}</g>
  </svg>`;
}

const plainPin = { fill: '#FFFFFF', ink: blue, width: 40 };
const selectedPin = { fill: blue, ink: '#FFFFFF', width: 52 };

async function readDrawings() {
  const files = (await readdir(`${assets}drawings`)).filter((file) => file.endsWith('.svg'));
  const entries = files.map(async (file) => [
    file.replace('.svg', ''),
    await readFile(`${assets}drawings/${file}`, 'utf8'),
  ]);
  return Object.fromEntries(await Promise.all(entries));
}

function derive(drawings) {
  const derived = {
    ic_questionnaire_blue: recolour(drawings.ic_questionnaire, { [yellow]: blue }),
    coupon_disabled: recolour(drawings.coupon_enabled, { '#FFFFFF': '#D7D7D7', ...greyed }),
    ic_marker_search: pin(drawings.ic_search, plainPin),
    'mia-agenzia': pin(drawings.ic_agenzia, { ...selectedPin, fill: yellow }),
  };
  for (const name of services) derived[`${name}_inactive`] = recolour(drawings[name], greyed);
  for (const [name, source] of Object.entries(large)) derived[name] = resize(drawings[source], 120);
  for (const [name, source] of Object.entries(markers)) {
    derived[`${name}_default`] = pin(drawings[source], plainPin);
    derived[`${name}_active`] = pin(drawings[source], selectedPin);
  }
  return derived;
}

async function draw([name, svg]) {
  const file = `${assets}images/${folders[name] ?? ''}${fileNames[name] ?? name}@${scale}x.png`;
  await mkdir(dirname(file), { recursive: true });
  const png = sharp(Buffer.from(svg), { density: 72 * scale }).png({ palette: true, effort: 10 });
  await writeFile(file, await png.toBuffer());
}

const drawings = await readDrawings();
const pictures = Object.entries({ ...drawings, ...derive(drawings) });
await Promise.all(pictures.map(draw));
console.log(`${pictures.length} pictures drawn.`);
