/*
 * Provides the Serbian wording for the loyalty screens, written in Latin script, as a single
 * object without logic. sources.ts returns this one object for two locale keys, `'sr-RS'` and
 * `'sr-Latn-RS'`, so each edit here shows up under both. Switching the text to Cyrillic would
 * therefore also change what the explicitly Latin locale gets, unless that key were given its own
 * bundle. The type-only import ties the nesting and key names to the German module at compile time
 * and leaves no import behind at runtime.
 */
import type { LoyaltyTexts } from './de-DE';

/**
 * The number length is spelled in two ways: `errorLength`, `fieldPlaceholder` and `wronglength`
 * say "10 cifara", but `activation.text` says "desetocifreni", so a search for the digits misses
 * that one. `data` and `odbijena` are feminine to agree with "saglasnost"; here `data` is the
 * Serbian word for "given", not an English leftover. `customerNumber` includes its colon, while
 * `customer.data.cardNumber` has the same label without it, so the two are not interchangeable.
 * The closing texts of `unlink` (`finalStepHeader`, `finalStepInfo1`, `finalStepInfo2`) repeat
 * `accountbinding.unlinked` word for word and need the same edits. Leave the `<0>` pairs and
 * `{{code}}` unchanged inside their sentences.
 */
export const srRS: LoyaltyTexts = {
  app: {
    webViewTitle: 'qv aurelle',
    pointCard: {
      points: 'B',
      customerNumber: 'Korisnički broj:',
      editOnPayback: 'Upravljaj podacima na at.payback.example',
      allTransactions: 'Sve transakcije',
      available: 'raspoloživo',
      blocked: 'na čekanju',
    },
    accountbinding: {
      benefits: {
        benefit1: 'Aktivirajte qv aurelle kupone u aplikaciji i iskoristite ih u qv-u',
        benefit2: 'Automatski sakupljajte bodove pri kupovini u aplikaciji i na rs.qv.example',
        benefit3: 'Dobijajte preporuke proizvoda odabrane za Vas',
      },
    },
    bindingPage: {
      heading: 'Povežite qv nalog sa programom qv aurelle',
      noPaybackCustomer: {
        headingNoPaybackCustomer: 'Još niste član programa qv aurelle?',
        buttonSignUpForPayback: 'Registruj se online',
      },
      numberField: {
        fieldLabel: 'PAYBACK korisnički broj',
        hintText: 'Gde se nalazi moj korisnički broj?',
        bindingButton: 'Poveži naloge',
        errorLength: 'Korisnički broj mora da ima 10 cifara',
        errorInvalid: 'Korisnički broj nije važeći',
        errorAlreadyTaken: 'Ovaj korisnički broj je već povezan sa drugim qv nalogom',
        fieldPlaceholder: '10 cifara',
      },
      appSwitch: 'Automatski putem <0>aplikacije qv aurelle</0>',
    },
    loginHintView: {
      heading: 'Povežite qv nalog sa programom qv aurelle',
      loginButton: 'Prijava',
      buttonHint: 'Prijavite se da biste povezali naloge.',
    },
    cardNumberHelpView: {
      heading: 'Gde se nalazi moj korisnički broj?',
      nativeHeading: 'Korisnički broj',
      text: 'Svoj korisnički broj možete da pronađete na nekoliko mesta:',
      element1: '1. U svom nalogu na at.payback.example',
      element2: '2. U imejlovima ili biltenima',
      element3: '3. Na qv aurelle kartici',
    },
    reactivation: {
      heading: 'Potvrda qv aurelle naloga',
      hintText: 'Da biste i dalje mogli da koristite PAYBACK usluge u qv-u, molimo Vas da potvrdite svoj nalog',
      buttonText: 'Potvrdi nalog',
    },
    pointView: {
      settings: {
        heading: 'Podešavanja',
        services: 'qv aurelle usluge su <0>aktivirane</0>',
        ewe: 'Saglasnost za marketing',
        accepted: 'data',
        rejected: 'odbijena',
        agreementsOnPayback: 'Upravljaj saglasnostima na at.payback.example',
      },
      contentEWE: {
        headings: { thirdParty: 'Saglasnost za marketing', services: 'qv aurelle usluge' },
        agree: 'Prihvati',
        reject: 'Povuci saglasnost',
        cancel: 'Odustani',
        error: { heading: 'Izvinjavamo se...', subText: 'Sadržaj nije pronađen' },
      },
      coupons: 'Moji kuponi',
      couponCta: 'Idi na kupone',
    },
    paybackPointsHelpView: {
      nativeHeading: 'Moji qv aurelle bodovi',
      heading: 'Informacije o bodovima',
      availablePoints: {
        heading: 'Raspoloživi bodovi',
        text: 'Redovne bodove upisujemo Vam u roku od nekoliko dana. Dodatni bodovi iz kupona i akcija ne upisuju se odmah. Biće na Vašem nalogu najkasnije 4 nedelje po završetku akcije.',
      },
      blockedPoints: {
        heading: 'Bodovi na čekanju',
        text: 'Bodovi sakupljeni online kupovinom najpre su na čekanju. Možete da ih iskoristite kada online prodavnica potvrdi kupovinu, što može da potraje do 6 nedelja.',
      },
      back: 'Nazad',
    },
  },
  error: {
    activation: { conflict: 'Ovaj korisnički broj je već povezan sa drugim qv nalogom' },
    noContentError: 'Sadržaj nije pronađen',
    unspecifiedError: 'Došlo je do greške. Molimo Vas da pokušate ponovo kasnije.',
    missingPoints: 'Trenutno ne možemo da prikažemo Vaše bodove.',
    notAvailableError: 'Program qv aurelle trenutno nije dostupan.',
    token: { expired: 'Veza između Vaših naloga je istekla.' },
    thirdpartyeweversion: 'Došlo je do greške {{code}}. Molimo Vas da se obratite <0>Korisničkom servisu</0>.',
  },
  loading: 'Učitavanje…',
  cancel: 'Odustani',
  close: 'Zatvori',
  back: 'Nazad',
  yes: 'Da',
  no: 'Ne',
  payback: {
    downtime: {
      headline: 'Održavanje u toku',
      text1: 'Uskoro smo Vam ponovo na raspolaganju.',
      text2: 'Molimo Vas da pokušate ponovo kasnije.',
    },
  },
  accountbinding: {
    activated: { header: 'Vaši nalozi su povezani', info: 'Od sada automatski sakupljate bodove pri svakoj kupovini.' },
    unlinked: {
      header: 'Veza je prekinuta',
      summary: 'Vaši nalozi više nisu povezani.',
      info: 'Možete ponovo da ih povežete u bilo kom trenutku.',
    },
  },
  activation: {
    payback: 'qv aurelle',
    benefits: [
      'Aktivirajte qv aurelle kupone u aplikaciji i iskoristite ih u qv-u',
      'Automatski sakupljajte bodove pri kupovini u aplikaciji i na rs.qv.example',
      'Dobijajte preporuke proizvoda odabrane za Vas',
      'Stanje bodova uvek pri ruci',
      'Sve kupovine na jednom mestu',
      'Ne propustite nijednu akciju',
    ],
    headline: 'Povežite qv nalog sa programom qv aurelle',
    register: { text: 'Još niste član programa qv aurelle?', linkText: 'Registruj se online' },
    cardnumber: 'PAYBACK korisnički broj',
    button: 'Poveži naloge',
    text: 'Unesite svoj desetocifreni korisnički broj.',
  },
  cardnumber: {
    wronglength: 'Korisnički broj mora da ima 10 cifara',
    invalid: 'Korisnički broj nije važeći',
    notavailable: 'Ovaj korisnički broj je već povezan sa drugim qv nalogom',
  },
  coupons: { heading: 'Moji kuponi', comingsoon: 'Uskoro' },
  customer: {
    data: {
      linkText: 'Upravljaj podacima na at.payback.example',
      cardNumber: 'Korisnički broj',
      heading: 'Moji podaci',
    },
  },
  dashboard: { title: 'qv aurelle' },
  points: {
    points: '°B',
    transactionLinkText: 'Sve transakcije',
    available: 'raspoloživo',
    blocked: 'na čekanju',
    heading: 'Moji qv aurelle bodovi',
    info: {
      title: 'Informacije o bodovima',
      availablePoints:
        'Redovne bodove upisujemo Vam u roku od nekoliko dana. Dodatni bodovi iz kupona i akcija ne upisuju se odmah. Biće na Vašem nalogu najkasnije 4 nedelje po završetku akcije.',
      blockedPoints:
        'Bodovi sakupljeni online kupovinom najpre su na čekanju. Možete da ih iskoristite kada online prodavnica potvrdi kupovinu, što može da potraje do 6 nedelja.',
    },
    availablePoints: 'Raspoloživi bodovi',
    blockedPoints: 'Bodovi na čekanju',
  },
  registration: { headline: 'Registruj se online' },
  thirdPartyEwe: {
    heading: 'Saglasnost za marketing',
    agreed: { label: 'data' },
    disagreed: { label: 'odbijena' },
    manage: 'Upravljaj saglasnostima na at.payback.example',
    agree: 'Prihvati',
    layer: {
      agree: 'Prihvati',
      revoke: 'Povuci saglasnost',
      header: { agreed: 'Dali ste saglasnost', disagreed: 'Niste dali saglasnost' },
    },
    details: 'Prikaži detalje',
    push: {
      submit: 'Sačuvaj',
      header: 'Obaveštenja',
      text: 'Odmah saznajte za nove kupone.',
      checkbox: 'Želim da primam obaveštenja',
    },
    changed: {
      agreed: {
        header: 'Hvala na saglasnosti',
        info: 'Od sada dobijate ponude odabrane za Vas.',
        push: { header: 'Obaveštenja su uključena', info: 'Obavestićemo Vas o novim ponudama.' },
      },
      revoked: {
        header: 'Saglasnost je povučena',
        summary: 'Zabeležili smo povlačenje Vaše saglasnosti.',
        info: 'Možete ponovo da je date u bilo kom trenutku.',
      },
      revoke1: 'Da li želite da povučete saglasnost?',
      revoke2: 'Više nećete dobijati personalizovane ponude.',
    },
  },
  tokenExpired: {
    headline: 'Potvrda qv aurelle naloga',
    text: 'Da biste i dalje mogli da koristite PAYBACK usluge u qv-u, molimo Vas da potvrdite svoj nalog',
    button: 'Potvrdi nalog',
  },
  unlink: {
    heading: 'qv aurelle usluge',
    details: 'Prikaži detalje',
    finalStepHeader: 'Veza je prekinuta',
    finalStepInfo1: 'Vaši nalozi više nisu povezani.',
    finalStepInfo2: 'Možete ponovo da ih povežete u bilo kom trenutku.',
    headline: 'Prekini vezu',
    activated: 'aktivirane',
    firstStepHeader: 'Da li zaista želite da prekinete vezu između naloga?',
  },
};
