/*
 * Holds the shop's whole range as hand-written rows and turns it into one flat list of articles
 * when the module loads. The rows sit in an object nested three deep, and the keys on the way down
 * to a row become that article's category path. The flattening at the end walks those keys in
 * order, unpacks each row by position and has its barcode number computed from the article number,
 * so neither the path nor the barcode is typed into a row. Only types are imported, so loading
 * this data runs no drawing code.
 */
import type { PackColour } from './colours';
import type { Pack, PackShape } from './packshot';
import type { Sign } from './signs';

/** Article number, brand, name, what stands on the pack, amount, price in cents; then the pack's shape, colours and sign. */
type Row = [
  wob: number,
  brand: string,
  name: string,
  kind: string,
  amount: string,
  price: number,
  shape: PackShape,
  colours: PackColour,
  sign: Sign,
];

/** The shop by category, in the order of the shelf: neighbours differ in shape and colour. All brands are invented. */
// biome-ignore format: one article, one line
const shelves: Record<string, Record<string, Record<string, Row[]>>> = {
  Haare: {
    'Shampoo & Spülung': {
      Shampoo: [
        [649007, 'lindhag', 'Pflegeshampoo Hafermilch', 'Hafermilch', '250 ml', 395, 'bottle', 'oat', 'grain'],
        [984906, 'seidenau', 'Volumenshampoo Seidenprotein', 'Volumen', '400 ml', 495, 'pump', 'lilac', 'wave'],
        [253243, 'klarmond', 'Kräutershampoo Rosmarin', 'Rosmarin', '300 ml', 445, 'bottle', 'fir', 'twig'],
        [285641, 'nordhalm', 'Festes Shampoo Salbei', 'Salbei', '60 g', 495, 'bar', 'sage', 'leaf'],
        [328083, 'qv pur', 'Shampoo Sensitiv', 'Sensitiv', '300 ml', 145, 'bottle', 'house', 'drop'],
        [648627, 'auwiese', 'Glanzshampoo Apfelblüte', 'Apfelblüte', '250 ml', 345, 'pump', 'apricot', 'flower'],
        [206579, 'tauwind', 'Trockenshampoo Frische Brise', 'Trockenshampoo', '200 ml', 325, 'can', 'lagoon', 'wave'],
        [1117063, 'lindhag', 'Farbschutz-Shampoo Leinsamen', 'Farbschutz', '250 ml', 425, 'bottle', 'honey', 'grain'],
        [586698, 'klarmond', 'Anti-Schuppen-Shampoo Weidenrinde', 'Anti-Schuppen', '200 ml', 475, 'tube', 'sky', 'moon'],
        [865067, 'nordhalm', 'Festes Shampoo Kamille', 'Kamille', '60 g', 495, 'bar', 'honey', 'flower'],
        [1251991, 'seidenau', 'Lockenshampoo Leinsamen', 'Locken', '250 ml', 475, 'bottle', 'lilac', 'wave'],
        [896992, 'qv pur', 'Shampoo Apfelminze', 'Apfelminze', '300 ml', 95, 'pump', 'house', 'leaf'],
        [731204, 'tauwind', 'Frischeshampoo Meerminze', 'Meerminze', '300 ml', 275, 'bottle', 'sky', 'wave'],
        [418863, 'auwiese', 'Aufbaushampoo Wildrose', 'Wildrose', '200 ml', 385, 'tube', 'apricot', 'flower'],
        [1163520, 'nordhalm', 'Festes Shampoo Brennnessel', 'Brennnessel', '60 g', 525, 'bar', 'fir', 'leaf'],
        [572918, 'lindhag', 'Repair-Shampoo Mandelöl', 'Repair', '400 ml', 595, 'pump', 'oat', 'drop'],
        [1034476, 'seidenau', 'Silbershampoo Veilchen', 'Silberglanz', '200 ml', 545, 'tube', 'lilac', 'moon'],
        [693351, 'klarmond', 'Shampoo Sensitiv Urea', 'Sensitiv Urea', '250 ml', 465, 'bottle', 'lagoon', 'drop'],
        [247790, 'qv pur', 'Familienshampoo Kamille', 'Kamille', '500 ml', 125, 'pump', 'house', 'flower'],
        [1287645, 'glattholm', 'Koffein-Shampoo Zeder', 'Koffein', '250 ml', 495, 'bottle', 'fir', 'twig'],
        [806132, 'auwiese', 'Festes Shampoo Orangenblüte', 'Orangenblüte', '60 g', 445, 'bar', 'apricot', 'sun'],
        [359027, 'tauwind', 'Trockenshampoo Volumen', 'Volumen', '200 ml', 345, 'can', 'lilac', 'star'],
        [1192884, 'lindhag', 'Lockenshampoo Honigmilch', 'Locken', '200 ml', 425, 'tube', 'honey', 'grain'],
        [464519, 'klarmond', 'Tiefenreinigendes Shampoo Birke', 'Birke', '300 ml', 645, 'pump', 'sage', 'twig'],
        [938260, 'sonndüne', 'Après-Shampoo Aloe vera', 'Aloe vera', '200 ml', 375, 'bottle', 'honey', 'sun'],
        [615773, 'qv pur', 'Volumenshampoo Hopfen', 'Volumen', '300 ml', 115, 'tube', 'house', 'grain'],
        [1075398, 'nordhalm', 'Shampoo-Pulver Hafer', 'Hafer', '50 g', 795, 'jar', 'oat', 'grain'],
        [183946, 'seidenau', 'Intensivshampoo Arganöl', 'Arganöl', '500 ml', 1195, 'pump', 'apricot', 'drop'],
        [1329051, 'lindhag', 'Pflegeshampoo Hafermilch im Nachfüllbeutel', 'Nachfüllbeutel', '500 ml', 645, 'pouch', 'oat', 'grain'],
        [527684, 'waldruh', 'Kopfhautshampoo Teebaum', 'Teebaum', '200 ml', 575, 'tube', 'sage', 'leaf'],
      ],
      'Spülung': [
        [265610, 'lindhag', 'Pflegespülung Hafermilch', 'Spülung Hafermilch', '250 ml', 395, 'bottle', 'oat', 'grain'],
        [851517, 'seidenau', 'Volumenspülung Seidenprotein', 'Spülung Volumen', '200 ml', 445, 'tube', 'lilac', 'wave'],
        [911726, 'nordhalm', 'Feste Spülung Brennnessel', 'Brennnessel', '50 g', 525, 'bar', 'fir', 'leaf'],
        [409154, 'qv pur', 'Spülung Sensitiv', 'Spülung Sensitiv', '300 ml', 145, 'bottle', 'house', 'drop'],
      ],
      'Kuren & Öle': [
        [922067, 'seidenau', 'Haarkur Seidenglanz', 'Haarkur', '200 ml', 595, 'jar', 'lilac', 'wave'],
        [847646, 'lindhag', 'Haaröl Mandel', 'Haaröl Mandel', '100 ml', 695, 'bottle', 'honey', 'drop'],
        [878122, 'klarmond', 'Kopfhautserum Birke', 'Kopfhautserum', '50 ml', 895, 'box', 'sage', 'twig'],
      ],
    },
    Styling: {
      'Haarspray & Schaumfestiger': [
        [860070, 'tauwind', 'Haarspray Starker Halt', 'Starker Halt', '300 ml', 295, 'can', 'lagoon', 'wave'],
        [800069, 'seidenau', 'Lockencreme Leinsamen', 'Lockencreme', '150 ml', 495, 'tube', 'lilac', 'wave'],
        [1094539, 'tauwind', 'Schaumfestiger Volumen', 'Schaumfestiger', '200 ml', 275, 'can', 'sky', 'star'],
      ],
      'Gel & Wachs': [
        [316705, 'qv pur', 'Haargel Ultrastark', 'Haargel', '150 ml', 95, 'tube', 'house', 'star'],
        [662475, 'tauwind', 'Haarwachs Mattes Finish', 'Haarwachs', '75 ml', 395, 'jar', 'fir', 'leaf'],
        [900447, 'tauwind', 'Salzspray Meerwind', 'Salzspray', '150 ml', 425, 'bottle', 'sky', 'wave'],
      ],
    },
    Haarfarbe: {
      Pflanzenhaarfarbe: [
        [989619, 'nordhalm', 'Pflanzenhaarfarbe Kastanie', 'Kastanie', '100 g', 745, 'box', 'apricot', 'leaf'],
        [972396, 'nordhalm', 'Pflanzenhaarfarbe Haselnuss', 'Haselnuss', '100 g', 745, 'pouch', 'oat', 'leaf'],
        [401761, 'nordhalm', 'Pflanzenhaarfarbe Schwarzerle', 'Schwarzerle', '100 g', 745, 'box', 'lilac', 'leaf'],
      ],
    },
  },
  Gesicht: {
    Reinigung: {
      'Waschgel & Reinigungsschaum': [
        [301670, 'klarmond', 'Waschgel Gurke', 'Waschgel Gurke', '150 ml', 345, 'tube', 'lagoon', 'drop'],
        [823758, 'auwiese', 'Reinigungsschaum Wildrose', 'Schaum Wildrose', '150 ml', 425, 'pump', 'apricot', 'flower'],
        [725616, 'nordhalm', 'Gesichtsseife Heilerde', 'Heilerde', '80 g', 375, 'bar', 'oat', 'leaf'],
        [820629, 'qv pur', 'Waschgel Sensitiv', 'Waschgel', '200 ml', 175, 'bottle', 'house', 'drop'],
      ],
      'Gesichtswasser & Abschminken': [
        [778020, 'klarmond', 'Mizellenwasser Kornblume', 'Mizellenwasser', '400 ml', 325, 'pump', 'sky', 'flower'],
        [829934, 'auwiese', 'Gesichtswasser Hamamelis', 'Hamamelis', '200 ml', 395, 'bottle', 'sage', 'drop'],
        [954081, 'qv pur', 'Wattepads aus Biobaumwolle', 'Wattepads', '120 Stück', 95, 'pouch', 'house', 'flower'],
      ],
    },
    Gesichtspflege: {
      Tagespflege: [
        [1218164, 'lindhag', 'Feuchtigkeitscreme Hafer', 'Tagescreme', '50 ml', 545, 'jar', 'oat', 'grain'],
        [545002, 'auwiese', 'Tagescreme Calendula', 'Calendula', '50 ml', 595, 'tube', 'apricot', 'flower'],
        [1048933, 'klarmond', 'Tagesfluid LSF 30', 'Tagesfluid LSF 30', '50 ml', 895, 'pump', 'lagoon', 'sun'],
        [835794, 'qv pur', 'Feuchtigkeitscreme Sensitiv', 'Tagescreme', '50 ml', 245, 'jar', 'house', 'drop'],
      ],
      Nachtpflege: [
        [1100568, 'seidenau', 'Gesichtsöl für die Nacht', 'Nachtöl', '30 ml', 995, 'bottle', 'lilac', 'moon'],
        [215633, 'klarmond', 'Nachtcreme Mondviole', 'Nachtcreme', '50 ml', 695, 'jar', 'sky', 'moon'],
      ],
      'Seren & Masken': [
        [854479, 'klarmond', 'Hyaluronserum', 'Hyaluronserum', '30 ml', 1095, 'box', 'lagoon', 'drop'],
        [269419, 'nordhalm', 'Heilerdemaske', 'Heilerdemaske', '15 ml', 95, 'pouch', 'oat', 'leaf'],
        [1175619, 'klarmond', 'Augencreme Augentrost', 'Augencreme', '15 ml', 745, 'tube', 'lilac', 'moon'],
        [1211140, 'auwiese', 'Tuchmaske Wildrose', 'Tuchmaske', '1 Stück', 145, 'pouch', 'apricot', 'flower'],
      ],
    },
    Lippen: {
      Lippenpflege: [
        [528618, 'lindhag', 'Lippenpflegestift Bienenwachs', 'Lippenpflege', '4,8 g', 195, 'box', 'honey', 'heart'],
        [229946, 'qv pur', 'Lippenbalsam Sensitiv', 'Lippenbalsam', '7 g', 125, 'jar', 'house', 'heart'],
      ],
    },
    'Nägel': {
      Nagellack: [
        [1443425, 'seidenau', 'Nagellack Fliederblau', 'Fliederblau', '10 ml', 295, 'box', 'lilac', 'star'],
        [1611577, 'seidenau', 'Nagellack Pfirsich', 'Pfirsich', '10 ml', 295, 'bottle', 'apricot', 'star'],
        [1661010, 'seidenau', 'Nagellack Tannengrün', 'Tannengrün', '10 ml', 295, 'box', 'fir', 'star'],
      ],
    },
  },
  'Körper': {
    'Dusche & Bad': {
      Duschgel: [
        [839357, 'auwiese', 'Duschgel Sommerwiese', 'Sommerwiese', '250 ml', 195, 'bottle', 'apricot', 'flower'],
        [1311682, 'tauwind', 'Duschgel Meerwind', 'Meerwind', '250 ml', 175, 'tube', 'lagoon', 'wave'],
        [552616, 'nordhalm', 'Duschöl Fichte', 'Duschöl Fichte', '400 ml', 445, 'pump', 'fir', 'twig'],
        [165531, 'qv pur', 'Duschgel Meersalz', 'Meersalz', '300 ml', 85, 'bottle', 'house', 'wave'],
        [150978, 'lindhag', 'Cremedusche Honigmilch', 'Honigmilch', '200 ml', 225, 'tube', 'honey', 'grain'],
      ],
      Seife: [
        [201588, 'nordhalm', 'Stückseife Lavendel', 'Lavendel', '100 g', 195, 'bar', 'lilac', 'twig'],
        [544755, 'lindhag', 'Flüssigseife Haferblüte', 'Haferblüte', '300 ml', 175, 'pump', 'oat', 'grain'],
        [925430, 'qv pur', 'Flüssigseife im Nachfüllbeutel', 'Nachfüllbeutel', '500 ml', 125, 'pouch', 'house', 'drop'],
      ],
      Badezusatz: [
        [1342084, 'waldruh', 'Erholungsbad Fichtennadel', 'Fichtennadel', '500 ml', 445, 'bottle', 'fir', 'twig'],
        [1191235, 'auwiese', 'Badesalz Wildrose', 'Badesalz Wildrose', '80 g', 95, 'pouch', 'apricot', 'flower'],
        [449734, 'seidenau', 'Badeperlen Lavendel', 'Badeperlen', '250 g', 595, 'jar', 'lilac', 'moon'],
      ],
    },
    'Körperpflege': {
      'Körperlotion & Öl': [
        [1145775, 'lindhag', 'Körpermilch Mandelblüte', 'Mandelblüte', '400 ml', 375, 'pump', 'oat', 'flower'],
        [504096, 'klarmond', 'Urea-Lotion 10 %', 'Urea 10 %', '200 ml', 445, 'tube', 'sky', 'drop'],
        [914691, 'auwiese', 'Körperöl Arnika', 'Arnika', '100 ml', 795, 'bottle', 'honey', 'flower'],
        [1224451, 'qv pur', 'Körperlotion Aloe vera', 'Aloe vera', '400 ml', 195, 'pump', 'house', 'leaf'],
      ],
      Handpflege: [
        [454268, 'auwiese', 'Handcreme Calendula', 'Handcreme Calendula', '75 ml', 295, 'tube', 'apricot', 'flower'],
        [329011, 'lindhag', 'Handbalsam Bienenwachs', 'Handbalsam', '50 ml', 395, 'jar', 'honey', 'heart'],
        [598141, 'qv pur', 'Handcreme Kamille', 'Handcreme Kamille', '100 ml', 95, 'tube', 'house', 'flower'],
      ],
      'Fußpflege': [
        [816465, 'waldruh', 'Fußbalsam Latschenkiefer', 'Fußbalsam', '100 ml', 395, 'jar', 'fir', 'twig'],
        [622903, 'tauwind', 'Fußspray Eisminze', 'Fußspray', '100 ml', 295, 'can', 'lagoon', 'drop'],
      ],
    },
    Deo: {
      Spray: [
        [291042, 'tauwind', 'Deospray Regenfrische', 'Regenfrische', '150 ml', 225, 'bottle', 'sky', 'drop'],
        [1028044, 'qv pur', 'Deospray Sensitiv', 'Deo Sensitiv', '200 ml', 95, 'can', 'house', 'drop'],
      ],
      'Roll-on & Creme': [
        [1263285, 'nordhalm', 'Deocreme Salbei', 'Deocreme Salbei', '50 g', 545, 'jar', 'sage', 'leaf'],
        [283921, 'klarmond', 'Deo-Roll-on Baumwollblüte', 'Roll-on', '50 ml', 195, 'bottle', 'lilac', 'flower'],
      ],
    },
    Sonnenschutz: {
      'Sonnenmilch & Spray': [
        [993547, 'sonndüne', 'Sonnenmilch LSF 30', 'LSF 30', '200 ml', 545, 'tube', 'honey', 'sun'],
        [147003, 'sonndüne', 'Sonnenspray LSF 50', 'LSF 50', '150 ml', 695, 'can', 'apricot', 'sun'],
        [374578, 'sonndüne', 'Sonnencreme für Kinder LSF 50+', 'Kinder LSF 50+', '100 ml', 595, 'tube', 'lagoon', 'star'],
      ],
      'Nach der Sonne': [
        [1140480, 'sonndüne', 'Après-Lotion Aloe vera', 'Aloe vera', '200 ml', 395, 'pump', 'sage', 'leaf'],
      ],
    },
    'Mund & Zähne': {
      Zahnpasta: [
        [544481, 'perlgrund', 'Zahnpasta Krauseminze', 'Krauseminze', '75 ml', 145, 'tube', 'lagoon', 'leaf'],
        [530380, 'perlgrund', 'Zahnputztabletten Minze', 'Tabletten', '125 Stück', 495, 'jar', 'sky', 'star'],
        [197686, 'perlgrund', 'Kinderzahnpasta Himbeere', 'Kinder Himbeere', '50 ml', 125, 'tube', 'apricot', 'star'],
      ],
      'Mundspülung': [
        [1102855, 'perlgrund', 'Mundspülung Eisminze', 'Eisminze', '500 ml', 245, 'bottle', 'lagoon', 'wave'],
        [617198, 'perlgrund', 'Zahnseide mit Bienenwachs', 'Zahnseide', '50 m', 195, 'box', 'oat', 'star'],
      ],
    },
    Rasur: {
      'Rasieren & Pflegen': [
        [1216163, 'glattholm', 'Rasiergel Aloe vera', 'Rasiergel', '200 ml', 195, 'can', 'fir', 'leaf'],
        [485169, 'glattholm', 'Rasierseife Sandelholz', 'Rasierseife', '65 g', 445, 'bar', 'oat', 'wave'],
        [758453, 'glattholm', 'After-Shave-Balsam', 'After Shave', '100 ml', 495, 'bottle', 'sky', 'wave'],
      ],
    },
  },
  Gesundheit: {
    'Erkältung': {
      'Bonbons & Halstabletten': [
        [323185, 'waldruh', 'Salbei-Bonbons zuckerfrei', 'Salbei-Bonbons', '75 g', 145, 'pouch', 'sage', 'leaf'],
        [1103048, 'waldruh', 'Halstabletten Isländisch Moos', 'Isländisch Moos', '24 Stück', 495, 'box', 'fir', 'leaf'],
        [1314241, 'waldruh', 'Hustenbonbons Waldhonig', 'Waldhonig', '75 g', 165, 'pouch', 'honey', 'drop'],
      ],
      'Balsam, Bad & Nasenspray': [
        [525809, 'waldruh', 'Erkältungsbalsam', 'Erkältungsbalsam', '50 ml', 425, 'jar', 'sage', 'twig'],
        [502158, 'waldruh', 'Erkältungsbad Eukalyptus', 'Eukalyptus', '125 ml', 445, 'bottle', 'lagoon', 'leaf'],
        [1008890, 'waldruh', 'Meerwasser-Nasenspray', 'Nasenspray', '20 ml', 395, 'box', 'sky', 'wave'],
      ],
    },
    'Vitamine & Mineralstoffe': {
      Vitamine: [
        [1070952, 'kraftlinde', 'Vitamin C 500 Brausetabletten', 'Vitamin C', '20 Stück', 95, 'can', 'honey', 'sun'],
        [1291306, 'kraftlinde', 'Vitamin D3 Tabletten', 'Vitamin D3', '100 Stück', 445, 'box', 'apricot', 'sun'],
        [1081422, 'kraftlinde', 'Vitamin B12 Lutschtabletten', 'Vitamin B12', '60 Stück', 495, 'jar', 'lilac', 'star'],
        [409602, 'kraftlinde', 'A–Z Depot Tabletten', 'A–Z Depot', '100 Stück', 395, 'box', 'lagoon', 'star'],
      ],
      Mineralstoffe: [
        [549037, 'kraftlinde', 'Magnesium 400 Granulat', 'Magnesium 400', '40 Stück', 445, 'pouch', 'sky', 'star'],
        [695155, 'kraftlinde', 'Zink Depot Tabletten', 'Zink Depot', '60 Stück', 295, 'box', 'sage', 'star'],
        [339643, 'kraftlinde', 'Eisen & Vitamin C Kapseln', 'Eisen', '45 Stück', 425, 'jar', 'apricot', 'drop'],
      ],
      Pflanzliches: [
        [922899, 'kraftlinde', 'Omega-3-Kapseln aus Leinöl', 'Omega 3', '60 Stück', 695, 'bottle', 'honey', 'drop'],
        [914540, 'waldruh', 'Baldrian-Dragees für die Nacht', 'Baldrian', '60 Stück', 545, 'box', 'lilac', 'moon'],
        [779359, 'waldruh', 'Ginkgo-Kapseln', 'Ginkgo', '60 Stück', 895, 'jar', 'fir', 'leaf'],
      ],
    },
    'Wunden & Gelenke': {
      'Pflaster & Verband': [
        [768661, 'pflasterling', 'Pflaster Sensitiv', 'Sensitiv', '20 Stück', 145, 'box', 'apricot', 'heart'],
        [245692, 'pflasterling', 'Kinderpflaster Sternenhimmel', 'Sternenhimmel', '10 Stück', 195, 'bar', 'sky', 'star'],
        [1094595, 'pflasterling', 'Elastische Mullbinde', 'Mullbinde', '2 Stück', 175, 'pouch', 'sage', 'heart'],
      ],
      Salben: [
        [1237945, 'waldruh', 'Wund- und Heilsalbe Ringelblume', 'Ringelblume', '50 ml', 395, 'tube', 'honey', 'flower'],
        [694617, 'waldruh', 'Arnikagel', 'Arnikagel', '100 ml', 495, 'jar', 'lagoon', 'flower'],
        [682187, 'waldruh', 'Wärmesalbe Kiefer', 'Wärmesalbe', '100 ml', 545, 'tube', 'apricot', 'twig'],
      ],
    },
  },
  'Baby & Kind': {
    'Windeln & Feuchttücher': {
      Windeln: [
        [249737, 'murmelo', 'Windeln Größe 2 (3–6 kg)', 'Windeln Größe 2', '50 Stück', 695, 'pouch', 'sky', 'heart'],
        [1102320, 'murmelo', 'Windeln Größe 3 (5–9 kg)', 'Windeln Größe 3', '92 Stück', 1295, 'box', 'apricot', 'heart'],
        [969327, 'murmelo', 'Windeln Größe 4 (8–14 kg)', 'Windeln Größe 4', '44 Stück', 745, 'pouch', 'sage', 'flower'],
        [886272, 'murmelo', 'Höschenwindeln Größe 5 (12–17 kg)', 'Höschen Größe 5', '66 Stück', 1295, 'box', 'lilac', 'star'],
        [1228417, 'qv pur', 'Windeln Größe 4 (8–14 kg)', 'Windeln Größe 4', '46 Stück', 545, 'pouch', 'house', 'heart'],
      ],
      'Feuchttücher': [
        [432569, 'murmelo', 'Feuchttücher Kamille', 'Feuchttücher', '80 Stück', 145, 'bar', 'lagoon', 'flower'],
        [452104, 'qv pur', 'Feuchttücher Sensitiv', 'Feuchttücher', '80 Stück', 75, 'pouch', 'house', 'drop'],
      ],
    },
    Babypflege: {
      'Waschen & Baden': [
        [832094, 'murmelo', 'Waschlotion & Shampoo Kamille', 'Haut & Haar', '250 ml', 225, 'pump', 'honey', 'flower'],
        [942710, 'murmelo', 'Pflegebad Mandelmilch', 'Pflegebad', '250 ml', 295, 'bottle', 'apricot', 'heart'],
        [229819, 'murmelo', 'Kinderschaumbad Blaubeere', 'Blaubeere', '400 ml', 245, 'pump', 'lilac', 'star'],
      ],
      'Cremen & Ölen': [
        [326055, 'murmelo', 'Wundschutzcreme Zink', 'Wundschutz', '75 ml', 245, 'tube', 'sage', 'heart'],
        [459248, 'murmelo', 'Babyöl Sonnenblume', 'Babyöl', '200 ml', 275, 'bottle', 'honey', 'sun'],
        [1227824, 'murmelo', 'Wind- und Wetterbalsam', 'Wetterbalsam', '50 ml', 325, 'tube', 'sky', 'star'],
      ],
    },
    Babynahrung: {
      'Brei & Gläschen': [
        [858830, 'brummbeer', 'Apfel mit Birne', 'Apfel mit Birne', '190 g', 95, 'jar', 'sage', 'heart'],
        [1298653, 'brummbeer', 'Getreidebrei Hafer', 'Haferbrei', '250 g', 245, 'box', 'oat', 'grain'],
        [498070, 'brummbeer', 'Karotte mit Kartoffel', 'Karotte', '190 g', 95, 'jar', 'apricot', 'heart'],
        [633979, 'brummbeer', 'Quetschbeutel Himbeere & Banane', 'Himbeere & Banane', '100 g', 85, 'pouch', 'lilac', 'heart'],
      ],
      'Snacks & Tee': [
        [428313, 'brummbeer', 'Fencheltee', 'Fencheltee', '30 g', 165, 'box', 'fir', 'leaf'],
        [1234414, 'brummbeer', 'Reiswaffeln Apfel', 'Reiswaffeln', '35 g', 125, 'pouch', 'sage', 'star'],
        [448003, 'brummbeer', 'Dinkelkringel', 'Dinkelkringel', '60 g', 145, 'jar', 'oat', 'grain'],
      ],
    },
  },
  'Ernährung': {
    'Tee & Kaffee': {
      Tee: [
        [1289074, 'morgenau', 'Ingwer-Zitronen-Tee', 'Ingwer-Zitronen-Tee', '40 g', 275, 'box', 'honey', 'sun'],
        [754339, 'morgenau', 'Kräutertee Bergwiese', 'Bergwiese', '30 g', 225, 'pouch', 'sage', 'leaf'],
        [1136091, 'morgenau', 'Früchtetee Waldbeere', 'Waldbeere', '60 g', 245, 'box', 'lilac', 'star'],
        [376208, 'morgenau', 'Grüner Tee Sencha', 'Sencha', '35 g', 325, 'pouch', 'fir', 'leaf'],
        [782822, 'morgenau', 'Rotbuschtee Vanille', 'Rotbusch Vanille', '35 g', 245, 'box', 'apricot', 'sun'],
      ],
      'Kaffee & Kakao': [
        [1322022, 'bohnfeld', 'Filterkaffee Mild', 'Filterkaffee Mild', '500 g', 645, 'pouch', 'oat', 'bean'],
        [284938, 'bohnfeld', 'Espressokapseln kompostierbar', 'Espresso', '10 Stück', 345, 'box', 'fir', 'bean'],
        [1201654, 'bohnfeld', 'Getreidekaffee Dinkel', 'Getreidekaffee', '100 g', 345, 'jar', 'honey', 'grain'],
        [737762, 'bohnfeld', 'Trinkkakao', 'Trinkkakao', '250 g', 395, 'pouch', 'apricot', 'bean'],
      ],
    },
    'Frühstück': {
      'Müsli & Flocken': [
        [350418, 'kernbrunn', 'Knuspermüsli Haselnuss', 'Haselnuss', '500 g', 345, 'box', 'oat', 'grain'],
        [190081, 'kernbrunn', 'Haferflocken zart', 'Zarte Flocken', '500 g', 115, 'pouch', 'sky', 'grain'],
        [759967, 'kernbrunn', 'Porridge Apfel & Zimt', 'Apfel & Zimt', '350 g', 295, 'box', 'apricot', 'grain'],
        [909539, 'kernbrunn', 'Früchtemüsli ohne Zuckerzusatz', 'Früchtemüsli', '750 g', 395, 'pouch', 'sage', 'flower'],
      ],
      'Drinks & Säfte': [
        [807011, 'qv korn', 'Haferdrink Natur', 'Haferdrink', '1 l', 105, 'box', 'house', 'grain'],
        [615624, 'morgenau', 'Apfelsaft naturtrüb', 'Apfelsaft', '750 ml', 225, 'bottle', 'honey', 'sun'],
        [482602, 'kernbrunn', 'Mandeldrink ungesüßt', 'Mandeldrink', '1 l', 245, 'box', 'sky', 'drop'],
      ],
      Aufstriche: [
        [1209155, 'kernbrunn', 'Mandelmus', 'Mandelmus', '250 g', 695, 'jar', 'oat', 'drop'],
        [955029, 'morgenau', 'Blütenhonig', 'Blütenhonig', '500 g', 545, 'bottle', 'honey', 'flower'],
        [1301343, 'morgenau', 'Fruchtaufstrich Aprikose', 'Aprikose', '200 g', 245, 'jar', 'apricot', 'sun'],
      ],
    },
    'Snacks & Süßes': {
      'Riegel & Schokolade': [
        [202433, 'kernbrunn', 'Nussriegel Cashew & Salz', 'Cashew & Salz', '40 g', 125, 'bar', 'sky', 'grain'],
        [282037, 'bohnfeld', 'Zartbitterschokolade 70 %', 'Zartbitter 70 %', '100 g', 195, 'box', 'fir', 'bean'],
        [570177, 'kernbrunn', 'Fruchtriegel Dattel & Kakao', 'Dattel & Kakao', '35 g', 95, 'bar', 'lilac', 'heart'],
      ],
      'Nüsse & Knabbern': [
        [142565, 'kernbrunn', 'Studentenfutter', 'Studentenfutter', '200 g', 325, 'pouch', 'honey', 'grain'],
        [1291924, 'kernbrunn', 'Linsenchips Paprika', 'Linsenchips', '90 g', 195, 'box', 'apricot', 'star'],
        [1101339, 'kernbrunn', 'Fruchtgummi ohne Gelatine', 'Fruchtgummi', '100 g', 145, 'pouch', 'lagoon', 'heart'],
      ],
    },
    Kochen: {
      'Nudeln & Hülsenfrüchte': [
        [567770, 'kernbrunn', 'Dinkelspaghetti', 'Dinkelspaghetti', '500 g', 175, 'box', 'oat', 'grain'],
        [313899, 'kernbrunn', 'Rote Linsen', 'Rote Linsen', '500 g', 245, 'pouch', 'apricot', 'bean'],
        [1179866, 'qv korn', 'Vollkornpenne', 'Vollkornpenne', '500 g', 95, 'box', 'house', 'grain'],
        [906120, 'qv korn', 'Basmatireis', 'Basmatireis', '1 kg', 295, 'pouch', 'sky', 'grain'],
        [139054, 'kernbrunn', 'Linsennudeln Spirelli', 'Linsennudeln', '250 g', 265, 'box', 'honey', 'grain'],
      ],
      'Öl, Brühe & Sauce': [
        [1322591, 'morgenau', 'Natives Olivenöl extra', 'Olivenöl', '500 ml', 895, 'bottle', 'fir', 'leaf'],
        [1239791, 'morgenau', 'Gemüsebrühe ohne Hefe', 'Gemüsebrühe', '180 g', 295, 'jar', 'sage', 'leaf'],
        [264693, 'morgenau', 'Sonnenblumenöl zum Braten', 'Bratöl', '750 ml', 395, 'bottle', 'honey', 'sun'],
      ],
    },
  },
  Haushalt: {
    Waschen: {
      Waschmittel: [
        [1303544, 'linnenau', 'Vollwaschmittel Pulver', 'Vollwaschmittel', '1,3 kg', 495, 'box', 'sky', 'wave'],
        [479787, 'linnenau', 'Colorwaschmittel Flüssig', 'Color', '1,5 l', 545, 'bottle', 'lilac', 'wave'],
        [293022, 'linnenau', 'Feinwaschmittel Wolle & Seide', 'Wolle & Seide', '750 ml', 345, 'pouch', 'apricot', 'flower'],
        [1223686, 'qv pur', 'Vollwaschmittel Sensitiv', 'Sensitiv', '1,3 kg', 345, 'box', 'house', 'drop'],
      ],
      'Weichspüler & Flecken': [
        [722512, 'linnenau', 'Weichspüler Baumwollblüte', 'Weichspüler', '1 l', 195, 'bottle', 'lagoon', 'flower'],
        [771526, 'linnenau', 'Fleckensalz Sauerstoffaktiv', 'Fleckensalz', '500 g', 295, 'pouch', 'sky', 'star'],
        [140943, 'linnenau', 'Gallseife', 'Gallseife', '100 g', 145, 'bar', 'oat', 'drop'],
      ],
    },
    Putzen: {
      'Küche & Böden': [
        [251369, 'flinkbach', 'Allzweckreiniger Orange', 'Orange', '1 l', 195, 'bottle', 'honey', 'drop'],
        [328066, 'flinkbach', 'Küchenspray Fettlöser', 'Fettlöser', '500 ml', 225, 'can', 'lagoon', 'drop'],
        [901425, 'flinkbach', 'Scheuermilch Quarzmehl', 'Scheuermilch', '500 ml', 145, 'bottle', 'sage', 'star'],
      ],
      'Bad & WC': [
        [590192, 'flinkbach', 'Badreiniger Zitronensäure', 'Badreiniger', '500 ml', 225, 'pump', 'sky', 'wave'],
        [245616, 'flinkbach', 'WC-Reiniger Fichte', 'WC-Reiniger', '750 ml', 175, 'bottle', 'fir', 'twig'],
        [765538, 'flinkbach', 'Entkalker Zitronensäurepulver', 'Entkalker', '375 g', 245, 'box', 'honey', 'star'],
      ],
      'Fenster & Spiegel': [
        [1121092, 'flinkbach', 'Glasreiniger Spiritus', 'Glasreiniger', '500 ml', 165, 'can', 'sky', 'star'],
      ],
      'Tücher & Beutel': [
        [664835, 'qv heim', 'Müllbeutel 35 Liter', 'Müllbeutel 35 l', '30 Stück', 125, 'pouch', 'house', 'leaf'],
        [655801, 'flinkbach', 'Schwammtücher aus Zellulose', 'Schwammtücher', '5 Stück', 145, 'bar', 'apricot', 'wave'],
        [677349, 'qv heim', 'Allzwecktücher Recycling', 'Allzwecktücher', '10 Stück', 145, 'pouch', 'fir', 'leaf'],
      ],
    },
    Geschirr: {
      'Von Hand': [
        [222406, 'flinkbach', 'Spülmittel Gurke', 'Spülmittel', '500 ml', 145, 'bottle', 'sage', 'drop'],
        [409515, 'qv pur', 'Spülmittel Sensitiv', 'Spülmittel', '500 ml', 75, 'pump', 'house', 'drop'],
      ],
      'Spülmaschine': [
        [930766, 'flinkbach', 'Spülmaschinentabs Alles in einem', 'Spültabs', '40 Stück', 445, 'pouch', 'lagoon', 'star'],
        [509188, 'flinkbach', 'Klarspüler', 'Klarspüler', '500 ml', 175, 'bottle', 'sky', 'drop'],
        [1227142, 'flinkbach', 'Spülmaschinensalz', 'Spezialsalz', '2 kg', 125, 'box', 'lilac', 'star'],
      ],
    },
    Papier: {
      'Toilettenpapier & Küchenrollen': [
        [493979, 'federvlies', 'Toilettenpapier Recycling 3-lagig', 'Toilettenpapier', '10 Rollen', 395, 'pouch', 'sage', 'leaf'],
        [680021, 'federvlies', 'Küchenrollen Recycling', 'Küchenrollen', '4 Rollen', 295, 'box', 'oat', 'leaf'],
      ],
      'Taschentücher': [
        [169052, 'federvlies', 'Taschentücher 4-lagig', 'Taschentücher', '30 Stück', 195, 'pouch', 'sky', 'flower'],
        [926260, 'federvlies', 'Kosmetiktücher in der Box', 'Kosmetiktücher', '100 Stück', 125, 'bar', 'apricot', 'flower'],
      ],
    },
    Licht: {
      'LED-Lampen': [
        [1545732, 'qv heim', 'LED-Lampe E27 warmweiß', 'LED E27', '1 Stück', 345, 'box', 'house', 'sun'],
      ],
    },
  },
  Tier: {
    Hund: {
      Futter: [
        [1100262, 'rudelmoor', 'Trockenfutter Huhn & Reis', 'Huhn & Reis', '1 kg', 495, 'pouch', 'honey', 'paw'],
        [506600, 'rudelmoor', 'Nassfutter Rind & Karotte', 'Rind & Karotte', '400 g', 195, 'jar', 'apricot', 'paw'],
        [1100479, 'rudelmoor', 'Trockenfutter Lamm getreidefrei', 'Lamm', '2 kg', 1195, 'pouch', 'fir', 'paw'],
      ],
      'Snacks & Pflege': [
        [1070063, 'rudelmoor', 'Kaustangen Zahnpflege', 'Kaustangen', '180 g', 195, 'box', 'lagoon', 'star'],
        [553420, 'rudelmoor', 'Leckerlis Leberwurst', 'Leckerlis', '100 g', 165, 'pouch', 'oat', 'heart'],
        [508881, 'rudelmoor', 'Hundeshampoo Hafer', 'Hundeshampoo', '250 ml', 445, 'bottle', 'sage', 'paw'],
      ],
    },
    Katze: {
      Futter: [
        [964665, 'schnurrholm', 'Trockenfutter Lachs', 'Lachs', '750 g', 395, 'pouch', 'lagoon', 'paw'],
        [333598, 'schnurrholm', 'Ragout Geflügel in Sauce', 'Geflügel', '85 g', 65, 'jar', 'honey', 'paw'],
        [159502, 'schnurrholm', 'Trockenfutter Ente für Kitten', 'Ente für Kitten', '400 g', 345, 'pouch', 'apricot', 'heart'],
      ],
      'Snacks & Streu': [
        [916454, 'schnurrholm', 'Malzpaste', 'Malzpaste', '50 g', 275, 'tube', 'lilac', 'paw'],
        [1146735, 'schnurrholm', 'Klumpstreu aus Holzfaser', 'Klumpstreu', '8 l', 545, 'box', 'sage', 'leaf'],
        [267695, 'schnurrholm', 'Knuspertaschen Käse', 'Knuspertaschen', '60 g', 125, 'pouch', 'honey', 'star'],
      ],
    },
    'Kleintier & Vogel': {
      'Futter & Heu': [
        [1047484, 'heuholm', 'Wiesenheu mit Kamille', 'Wiesenheu', '1 kg', 395, 'box', 'sage', 'flower'],
        [641928, 'heuholm', 'Kaninchenfutter Kräutermix', 'Kräutermix', '500 g', 295, 'pouch', 'lilac', 'leaf'],
        [1111821, 'heuholm', 'Meisenknödel ohne Netz', 'Meisenknödel', '6 Stück', 245, 'box', 'oat', 'grain'],
      ],
    },
  },
};

/**
 * One article as the rest of the program sees it: the shop data declared here plus what Pack
 * brings. Brand, kind, amount, shape, colours and sign are set in the mapping below but not
 * declared here, so they come from Pack. Because of the extension an article can be passed as it
 * is wherever a Pack is wanted, without copying fields. A new required field, here or in Pack,
 * stops the mapping from compiling until it is filled, either from a new position in Row or by a
 * computation such as gtinOf.
 */
export interface Article extends Pack {
  /**
   * The article number, taken unchanged from the first position of the row and the sole input of
   * the barcode number. It has to be a whole number, not negative and with at most ten digits,
   * because gtinOf pads it to exactly ten. Nothing checks that it is unique: two rows with the
   * same number would both stay in the list and would also share their gtin, so a new row needs a
   * number that no other row has.
   */
  wob: number;
  /**
   * Thirteen digits, computed by gtinOf and never written in a row, so changing wob changes this
   * too. A plain number can hold it exactly, since thirteen digits stay far below the limit of
   * about nine quadrillion up to which JavaScript integers are exact. The first digit is 2, so no
   * leading zero gets lost when it is turned from text into a number and back.
   */
  gtin: number;
  /**
   * The full name, while the shorter kind is the wording for the pack: article 649007 is named
   * 'Pflegeshampoo Hafermilch' and has the kind 'Hafermilch'. The name does not identify an
   * article. 'Windeln Größe 4 (8–14 kg)' occurs twice, as 969327 by murmelo and as 1228417 by qv
   * pur, with different prices and pack sizes. Code that has to find one particular article should
   * go by wob.
   */
  name: string;
  /** in cents */
  price: number;
  /**
   * The three keys under which the row stands in shelves, from the outside in: article 333598 gets
   * 'Tier', 'Katze', 'Futter'. The last name is not enough to tell a category, because 'Futter'
   * exists under both 'Hund' and 'Katze', so compare the whole path. Moving a row to another list
   * is all it takes to change its category. Renaming a key renames it for every article below, and
   * the compiler will not notice code that still looks for the old text, as the keys are typed as
   * plain strings.
   */
  categories: readonly [root: string, group: string, leaf: string];
}

/** Numbers from 20 on are free for a shop's own use: no real product carries them. */
function gtinOf(wob: number) {
  // Builds the first twelve digits: the prefix 20 and the article number filled up with zeros on
  // the left to ten places. So 984906 becomes 200000984906 and the seven-digit 1117063 becomes
  // 200001117063. The fixed width matters because the weights in the next step go by position.
  // padStart only lengthens and never cuts, so a number of more than ten digits would give a code
  // that is too long. A minus sign or a decimal point would end up among the digits and turn the
  // result into NaN.
  const digits = `20${String(wob).padStart(10, '0')}`;
  // The weighted sum for the check digit of a thirteen-digit GTIN: counted from the left, the
  // digits at index 0, 2, 4 and so on weigh 1, those in between weigh 3. For 200000984906 the
  // single weights give 2 + 9 + 4 = 15 and the triple ones (8 + 9 + 6) × 3 = 69, together 84. The
  // starting value 0 is needed: without it reduce would begin with the first digit as text and
  // join strings instead of adding numbers.
  const sum = [...digits].reduce((total, digit, i) => total + Number(digit) * (i % 2 ? 3 : 1), 0);
  // The check digit lifts the sum to the next multiple of ten: 84 needs 6, so 984906 ends up as
  // 2000009849066. The outer remainder covers a sum that is already a multiple of ten. Article
  // 649007 gives 50, and 10 - 0 would append the two digits 10, where % 10 makes it a single 0 and
  // the result 2000006490070. Since digits is text, the plus appends the check digit rather than
  // adding it, and Number converts only the finished string.
  return Number(digits + ((10 - (sum % 10)) % 10));
}

/**
 * Each flatMap removes one level of nesting, so the result is a single list and not lists within
 * lists. Object.entries yields text keys in the order they are written, so the list keeps the
 * order of the shelf and starts with article 649007. A key that looks like a whole number, such as
 * '24', would jump ahead of its neighbours. A leaf without rows adds nothing, so its path would
 * not appear in the list at all. Rows are unpacked by position: swapping brand and name, or wob
 * and price, still compiles because their types match.
 */
export const assortment: readonly Article[] = Object.entries(shelves).flatMap(([root, groups]) =>
  Object.entries(groups).flatMap(([group, leaves]) =>
    Object.entries(leaves).flatMap(([leaf, rows]) =>
      rows.map(
        ([wob, brand, name, kind, amount, price, shape, colours, sign]): Article => ({
          wob,
          gtin: gtinOf(wob),
          brand,
          name,
          kind,
          amount,
          price,
          categories: [root, group, leaf],
          shape,
          colours,
          sign,
        }),
      ),
    ),
  ),
);
