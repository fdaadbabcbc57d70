import { expectConfirmEnabled, choose, expectMessage, sendChange } from './harness/changeForm';
import { openService } from './harness/openService';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const KIND = 'Beneficiario caso morte';
const RELATIONSHIP = 'Relazione tra Contraente e Beneficiario';
const MODULE = 'Carica modulo compilato';
const IDENTITY = 'Allega documento identità del contraente';

walk(
  "a savings policy's beneficiary changes to a named person, then to a generic one",
  async ({ app, backend }) => {
    await app.open({ company: '3', link: 'cvn://main/polizza/2' });
    await signInToLusenta({ app, backend }, 'oscar.fabbri@example.it');
    await openService(app, 'Domani Sicuro', 'Altre richieste');
    await app.press('Modifica beneficiario');
    await choose(app, KIND, 'Individuato');
    await app.type('Cognome e Nome oppure Denominazione Sociale', 'Orsini Ada');
    await app.type('Codice Fiscale oppure P. Iva', 'RSNDAA70A41H501X');
    await app.press('Persona esposta politicamente');
    await choose(app, RELATIONSHIP, 'Altro legame');
    await app.type('Specificare relazione tra contraente e beneficiario', 'Amica');
    await app.press('Scarica modulo da compilare');
    await app.waitUntilHidden('Scarica modulo da compilare');
    await app.back();
    await app.attach('modulo.jpg', MODULE);
    await expectConfirmEnabled(app, false);
    await app.attach('carta.jpg', IDENTITY);
    await app.press('Conferma');
    await app.see('La tua richiesta di Modifica Beneficiario');
    await sendChange(app);
    await expectMessage(
      backend,
      ' BeneficiarioCasoMorte: Individuato | CognomeENomeOppureDenominazioneSociale: Orsini Ada |' +
        ' CodiceFiscaleOppurePartitaIva: RSNDAA70A41H501X | PersonaEspostaPoliticamente: Si |' +
        ' RelazioneTraContraenteEBeneficiario: Altro legame | Messaggio: Amica |',
    );

    await app.press('Modifica beneficiario');
    await choose(app, KIND, 'Generico');
    const relationship = 'Beneficiario legato da rapporti di parentela o di affinità con il Contraente.';
    await choose(app, RELATIONSHIP, relationship);
    await app.attach('modulo.jpg', MODULE);
    await app.attach('modulo.jpg', IDENTITY);
    await app.press('Conferma');
    await sendChange(app);
    await expectMessage(
      backend,
      ` BeneficiarioCasoMorte: Generico | RelazioneTraContraenteEBeneficiario: ${relationship} |`,
    );
  },
);
