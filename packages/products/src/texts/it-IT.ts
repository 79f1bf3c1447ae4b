/*
 * Gives the product area its Italian wording through one constant object, without functions or
 * state. Each group belongs to a part of the display, such as details, price, tile or variants,
 * and the a11y groups inside them hold labels and hints for assistive technology. Names in double
 * braces are replaced by values, so they must keep their spelling when a sentence is reworded,
 * though they may move within it. The same goes for the paired tags, which have to stay balanced
 * around the words they mark. The customer is addressed informally, as in Puoi and tuo.
 */
import type { ProductTexts } from './de-DE';

/**
 * In basePrice.sellout, price comes first and selloutPrice is the struck-through one: 750, ml, 4
 * €, 1000 and 5 € give 750 ml (4 € / 1000 ml | 5 € / 1000 ml), with the last part crossed out.
 * deposit has its amount in mid-phrase, so 0,25 € reads più 0,25 € di cauzione, and the currency
 * must come with the value. since and selloutValidity end in dal, so a date has to follow them
 * directly. The zoom button text is in double quotes because its apostrophe would end a
 * single-quoted string. share.message and share.url name the same host and change together.
 */
export const itIT: ProductTexts = {
  error: {
    general: 'Si è verificato un errore tecnico.',
    retry: 'Riprova',
  },
  details: {
    a11y: { title: 'Pagina del prodotto', label: 'Prodotto: {{title}}' },
    pageTitle: 'Dettagli del prodotto',
    wob: 'Codice articolo: {{wob}}',
    gtin: 'GTIN',
    moreinformation: 'Informazioni sul prodotto',
    links: 'Link utili',
    error: {
      notfound: { title: 'Ci dispiace...', message: 'Purtroppo non abbiamo trovato prodotti per la tua richiesta.' },
      scanning: {
        '400': { title: 'Nessun prodotto trovato', message: 'Non riconosciamo il codice a barre scansionato.' },
        '404': { title: 'Nessun prodotto trovato', message: 'Questo prodotto non è in vendita da qv.' },
        '482': {
          title: 'Prodotto non visualizzabile',
          message: 'Questo prodotto è disponibile solo nei punti vendita qv.',
        },
      },
    },
    reference: { active: 'Vai al prodotto precedente', successor: 'Vai al nuovo prodotto' },
    image: { zoom: { button: "Ingrandisci l'immagine" } },
    video: {
      play: 'Riproduci il video',
      noConsent: 'Per mostrarti questo video ci serve il tuo consenso ai video di YouTube.',
      changeConsent:
        'Puoi cambiare idea in qualsiasi momento in <highlight>Account qv > Note legali > Dichiarazione di consenso</highlight>.',
    },
    filterFeatures: { showMore: 'Mostra di più', showLess: 'Mostra meno' },
    notification: { confirm: 'Ho capito' },
    share: {
      message: 'Ho appena scoperto da qv: {{name}} (https://it.qv.example{{path}}?wt_mc=app.qv.pdsteilen.laufend)',
      title: 'Condividi il prodotto',
      text: 'Guarda cosa ho trovato da qv:',
      copiedToClipboard: 'Link copiato',
      label: 'Condividi il prodotto',
      url: 'https://it.qv.example',
    },
  },
  price: {
    a11y: { price: 'Prezzo: {{price}}', previous: 'Prezzo precedente', current: 'Prezzo attuale' },
    basePrice: {
      default: '{{quantity}} {{unit}} ({{price}} / {{baseQuantity}} {{unit}})',
      sellout:
        '{{quantity}} {{unit}} ({{price}} / {{baseQuantity}} {{unit}} | <lineThrough>{{selloutPrice}} / {{baseQuantity}} {{unit}}</lineThrough>)',
    },
    label: 'Prezzo al pezzo',
    footnote: {
      noDeliveryToStoreHint: 'Consegna nel punto vendita qv non disponibile.',
      noDiscountHint: 'Escluso da sconti e coupon.',
      noScoreHint: '',
    },
    shippingCosts: {
      title: 'Spese di spedizione',
      description: 'Tutti i prezzi sono IVA inclusa, <linking>spese di spedizione</linking> escluse.',
    },
    priceNotIncreased: { info: 'qv Fennlo', since: 'Prezzo non aumentato dal' },
    infos: {
      sconto: 'Sconto: {{discount}}%',
      sellout: 'Prezzo più basso degli ultimi 30 giorni:',
      deposit: 'più {{depositAmount}} di cauzione',
      selloutValidity: 'Valido dal',
      whileStocksLast: 'Fino a esaurimento scorte.',
      tax: {
        default: 'IVA inclusa, <linking>spese di spedizione</linking> escluse',
        b2b: 'IVA e <linking>spese di spedizione</linking> escluse',
      },
    },
    payback: {
      noscore: '',
      score_zero: '',
      score_one: '',
      score_two: '',
      score_few: '',
      score_many: '',
      score_other: '',
    },
  },
  tile: {
    a11y: { hint: 'Apre la pagina del prodotto' },
    infohint: 'Leggi le avvertenze',
    offline: 'Disponibile solo nei punti vendita qv',
    returnableElectricalDevice: {
      title: 'Ritiro dei vecchi apparecchi',
      link: 'Come funziona il ritiro dei vecchi apparecchi',
    },
  },
  content: { suggestedContent: 'Potrebbe interessarti anche' },
  rating: { a11y: { label: 'Recensione' } },
  categories: {
    pageTitle: 'Le nostre categorie',
    a11y: { hint: 'Espandibile' },
    allProducts: 'Tutti i prodotti in {{name}}',
  },
  variants: {
    color: {
      title: 'Colore',
      selected: 'Colore selezionato',
      showMore: 'Mostra più colori',
      showLess: 'Mostra meno colori',
    },
    confectionSizeTable: 'Tabella delle taglie',
    moreVariants: 'Altre varianti',
  },
  brand: {
    moreProducts: 'Altri prodotti {{brand}}',
    a11y: { logo: 'Logo della marca: {{brand}}', label: 'Marca: {{brand}}', hint: 'Apre tutti i prodotti {{brand}}' },
  },
  energyEfficiencyInfo: {
    efficiencyClass: 'Classe di efficienza energetica {{efficiencyClass}}',
    infoChart: 'Etichetta energetica',
  },
};
