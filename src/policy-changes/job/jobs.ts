export const jobsLabels = [
  'Dipendente Gruppo Corvena',
  'Pensionato',
  'Dipendente altra azienda',
  'Libero professionista',
  'Non occupato',
];

/** Employed and self-employed customers also choose a sector. */
export const needsJobDetail = (job?: string) => job === jobsLabels[2] || job === jobsLabels[3];

export const jobsDetailsLabels = [
  'Alberghi, pubblici esercizi, agenzie di vaggio ed intermediari dei trasporti',
  'Allevamento, coltivazione e produzione di prodotti alimentari e a base di tabacco',
  "Commercio al dettaglio prodotti alimentari, tabacco, materie prime per l'agricoltura, farmaceutici e cosmetici",
  'Commercio al dettaglio prodotti non alimentari',
  "Commercio all'ingrosso prodotti alimentari, tabacco, materie prime per l'agricoltura, farmaceutici e cosmetici",
  "Commercio all'ingrosso prodotti non alimentari",
  "Commercio di antiquariato e oggetti d'arte",
  'Commercio di armi',
  'Commercio e/o produzione orologi, gioielleria, argenteria',
  'Commercio in esercizi non specializzati (Supermercati, ipermercati, Grandi magazzini, ecc.)',
  'Edilizia ed opere pubbliche',
  'Produzione materiale da costruzione, vetro e ceramica',
  'Produzione materiale in carta, cartone, cancelleria, stampa, cinematografia e fotografia',
  'Produzione prodotti in gomma, plastica, legno, sughero, giocattoli, articoli sportivi, strumenti musicali, macchine agricole e industriali',
  "Produzione prodotti siderurgici, energetici, chimici, farmaceutici, elettrici, per l'ufficio, strumenti di precisione e mezzi di trasporto.",
  'Produzione prodotti tessili e abbigliamento',
  'Professioni tecnico/scientifiche, teologiche, servizi degli intermediari del commercio, altri agenti e mediatori non finanziari e non altrove classificati',
  'Pubblica amministrazione',
  'Riparazione autoveicoli, elettrodomestici ed articoli in cuoio',
  'Sala corse e case da gioco',
  'Servizi dei trasporti e connessi ai trasporti',
  'Servizi di custodia, deposito, delle comunicazioni, servizi per oleodotti o gasdotti',
  'Servizi di noleggio e locazione, servizi di pulizia, nettezza urbana',
  'Servizi di pubblicità, studi fotografici, servizi di lavanderia, personali e sanitari, culturali e ricreativi',
  'Servizi e professioni amministrative, contabili giuridiche o legali, consulenza del lavoro tributaria, organizzativa, direzionale e gestionale',
  'Servizi finanziari, assicurativi, affari immobiliari, trasporto e custodia valori',
  'Servizi sociali, delle organizzazioni professionali, economiche e sindacali, di insegnamento, di ricerca e sviluppo',
];
