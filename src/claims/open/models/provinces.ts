/** Spelled as the claims service expects. */
const provinces =
  `AG Agrigento, AL Alessandria, AN Ancona, AO Aosta, AQ L'Aquila, AR Arezzo, AP Ascoli-Piceno, AT Asti,
AV Avellino, BA Bari, BT Barletta-Andria-Trani, BL Belluno, BN Benevento, BG Bergamo, BI Biella, BO Bologna, BZ Bolzano,
BS Brescia, BR Brindisi, CA Cagliari, CL Caltanissetta, CB Campobasso, CI Carbonia Iglesias, CE Caserta, CT Catania,
CZ Catanzaro, CH Chieti, CO Como, CS Cosenza, CR Cremona, KR Crotone, CN Cuneo, EN Enna, FM Fermo, FE Ferrara, FI Firenze,
FG Foggia, FC Forli-Cesena, FR Frosinone, GE Genova, GO Gorizia, GR Grosseto, IM Imperia, IS Isernia, SP La-Spezia,
LT Latina, LE Lecce, LC Lecco, LI Livorno, LO Lodi, LU Lucca, MC Macerata, MN Mantova, MS Massa-Carrara, MT Matera,
VS Medio Campidano, ME Messina, MI Milano, MO Modena, MB Monza-Brianza, NA Napoli, NO Novara, NU Nuoro, OG Ogliastra,
OT Olbia Tempio, OR Oristano, PD Padova, PA Palermo, PR Parma, PV Pavia, PG Perugia, PU Pesaro-Urbino, PE Pescara,
PC Piacenza, PI Pisa, PT Pistoia, PN Pordenone, PZ Potenza, PO Prato, RG Ragusa, RA Ravenna, RC Reggio-Calabria,
RE Reggio-Emilia, RI Rieti, RN Rimini, RM Roma, RO Rovigo, SA Salerno, SS Sassari, SV Savona, SI Siena, SR Siracusa,
SO Sondrio, TA Taranto, TE Teramo, TR Terni, TO Torino, TP Trapani, TN Trento, TV Treviso, TS Trieste, UD Udine, VA Varese,
VE Venezia, VB Verbania, VC Vercelli, VR Verona, VV Vibo-Valentia, VI Vicenza, VT Viterbo`
    .split(/,\s/)
    .map((province) => ({ value: province.slice(0, 2), label: province.slice(3) }));

export const provincePickerItems = () => [...provinces];

export const selectProvince = (name: string) => provinces.find(({ label }) => label === name)?.value;
