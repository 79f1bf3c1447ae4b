/** What the shop says of each article, by article number, in the order of the shelf. */
export const blurbs: Record<number, string> = {
  649007:
    'Hafermilch und Panthenol pflegen trockenes Haar schon beim Waschen. Der cremige Schaum reinigt mild, beruhigt die Kopfhaut und lässt sich leicht ausspülen. Zurück bleibt weiches, gut kämmbares Haar, das dezent nach warmem Getreide duftet.',
  984906:
    'Seidenprotein legt sich um jedes einzelne Haar und gibt ihm Stand vom Ansatz an. Feines Haar wirkt voller, ohne beschwert zu werden.',
  253243:
    'Rosmarin und Brennnessel erfrischen die Kopfhaut und reinigen gründlich. Für Haar, das am Ansatz schnell nachfettet.',
  285641:
    'Ein kleines Stück ersetzt zwei Flaschen Shampoo. Mit Salbei und Tonerde reinigt es gründlich, schäumt kräftig und passt in jede Sporttasche. Lass es nach dem Waschen gut trocknen, dann reicht es für rund 60 Haarwäschen.',
  328083:
    'Ohne Parfüm und Farbstoffe, mit besonders milden Tensiden. Auch empfindliche Kopfhaut verträgt es jeden Tag.',
  648627:
    'Apfelessig glättet die Haaroberfläche, sodass sie das Licht besser spiegelt. Stumpfes Haar glänzt wieder und duftet nach Apfelblüte.',
  206579:
    'Reisstärke nimmt überschüssiges Fett auf und gibt dem Ansatz neuen Halt. Aufsprühen, kurz warten, ausbürsten: Die Haarwäsche hat bis morgen Zeit.',
  1117063:
    'Leinsamenöl und ein saurer pH-Wert halten die Farbe länger im Haar. Für getöntes, gefärbtes und gesträhntes Haar.',
  586698:
    'Weidenrinde löst Schuppen sanft von der Kopfhaut und lindert Juckreiz. Zwei- bis dreimal in der Woche angewendet, beugt es neuen vor.',
  865067:
    'Kamille und Sheabutter machen dieses feste Shampoo besonders mild. Es bringt helles Haar zum Leuchten und reicht für rund 60 Wäschen.',
  1251991:
    'Leinsamengel spendet Locken und Wellen die Feuchtigkeit, die sie für ihre Sprungkraft brauchen. Ohne Sulfate und Silikone.',
  896992: 'Das Shampoo für die ganze Familie: reinigt normales Haar gründlich und duftet frisch nach Apfelminze.',
  731204: 'Minze und Meersalz kühlen die Kopfhaut spürbar. Genau richtig nach dem Sport und an heißen Tagen.',
  418863: 'Wildrosenöl und Weizenprotein kräftigen brüchiges Haar, sodass beim Kämmen weniger abbricht.',
  1163520: 'Brennnessel gibt feinem, kraftlosem Haar mehr Griff. Das feste Stück reicht für rund 60 Wäschen.',
  572918: 'Mandelöl glättet Haar, dem Föhn und Glätteisen zugesetzt haben, und beugt Spliss vor.',
  1034476:
    'Violette Pigmente nehmen grauem und blondiertem Haar den Gelbstich. Einmal in der Woche drei Minuten einwirken lassen.',
  693351: 'Urea spendet trockener, juckender Kopfhaut Feuchtigkeit. Ohne Parfüm und Farbstoffe.',
  247790: 'Die große Flasche für alle unter einem Dach: mild mit Kamille, auch für Kinder ab drei Jahren.',
  1287645: 'Koffein belebt die Kopfhaut, Zedernholz duftet herb und warm. Für feiner werdendes Haar.',
  806132:
    'Kokosöl pflegt trockene Längen, Orangenblüte sorgt für gute Laune. Das feste Stück reicht für rund 60 Wäschen.',
  359027: 'Frischt den Ansatz auf und hebt ihn zugleich an. Hinterlässt auch in dunklem Haar keinen Schleier.',
  1192884: 'Honig und Hafermilch machen dichte Locken geschmeidig und lassen sie weniger krausen.',
  464519: 'Befreit Haar und Kopfhaut von Wachs, Spray und Kalk. Einmal in der Woche genügt.',
  938260: 'Wäscht Salz, Chlor und Sonnencreme aus dem Haar und gibt ihm mit Aloe vera Feuchtigkeit zurück.',
  615773: 'Hopfen und Malz geben plattem Haar Fülle, die bis zum Abend hält.',
  1075398: 'Ein Teelöffel Pulver wird in nassen Händen zu cremigem Schaum. Läuft im Koffer garantiert nicht aus.',
  183946: 'Reichhaltiges Arganöl bändigt dickes, sehr trockenes Haar und lässt es glänzen.',
  1329051: 'Unser Pflegeshampoo mit Hafermilch zum Nachfüllen: Der Beutel füllt die Flasche zweimal.',
  527684: 'Teebaumöl klärt fettige Kopfhaut und bringt sie ins Gleichgewicht, ohne die Längen auszutrocknen.',
  265610:
    'Die Spülung zum Pflegeshampoo: Hafermilch entwirrt trockenes Haar in einer Minute und schützt die Spitzen vor Bruch.',
  851517: 'Eine leichte Spülung, die feines Haar kämmbar macht und ihm sein Volumen lässt.',
  911726:
    'Kakaobutter und Brennnessel in fester Form. Einfach über die nassen Längen streichen, kurz einwirken lassen und ausspülen.',
  409154: 'Macht das Haar geschmeidig und kommt dabei ganz ohne Parfüm aus. Für empfindliche Kopfhaut.',
  922067:
    'Einmal in der Woche fünf Minuten: Die reichhaltige Kur glättet strapaziertes Haar und gibt ihm seidigen Glanz.',
  847646: 'Zwei Tropfen Mandelöl genügen, um trockene Spitzen zu pflegen und fliegende Haare zu bändigen.',
  878122:
    'Birkenwasser und Niacinamid beruhigen trockene, spannende Kopfhaut. Das Serum fettet nicht und wird nicht ausgespült.',
  860070:
    'Hält die Frisur auch bei Wind und Nieselregen. Der feine Nebel verklebt nicht und lässt sich abends einfach ausbürsten.',
  800069:
    'Bündelt Locken und hält sie den ganzen Tag weich und elastisch. Ins feuchte Haar kneten und an der Luft trocknen lassen.',
  1094539: 'Gibt feinem Haar Fülle und Griff und schützt es beim Föhnen vor Hitze.',
  316705: 'Für Frisuren, die bleiben sollen, wo sie sind. Trocknet schnell und krümelt nicht.',
  662475: 'Tonerde gibt kurzem Haar Struktur ohne Glanz. Lässt sich den ganzen Tag neu in Form bringen.',
  900447:
    'Meersalz bringt lässige Wellen ins Haar, wie nach einem Tag am Strand. Aloe vera schützt vor dem Austrocknen.',
  989619:
    'Henna, Indigo und Walnussschale färben Dein Haar in einem warmen, rötlichen Braun. Die Pigmente legen sich um das Haar und lassen es kräftiger wirken.',
  972396:
    'Ein natürliches Mittelbraun mit goldenem Schimmer, allein aus gemahlenen Pflanzen. Erste graue Haare werden zu hellen Strähnen.',
  401761:
    'Viel Indigo ergibt ein tiefes, kühles Schwarzbraun. Die Farbe dunkelt in den ersten zwei Tagen noch etwas nach.',
  301670: 'Das klare Gel mit Gurkenextrakt befreit die Haut von Talg und Schmutz, ohne dass sie danach spannt.',
  823758:
    'Ein luftiger Schaum mit Wildrosenwasser, der trockene Haut sanft reinigt und leichtes Make-up gleich mitnimmt.',
  725616:
    'Heilerde bindet überschüssigen Talg, Olivenöl pflegt. Kalt gerührt und sechs Wochen gereift, für unreine Haut und Mischhaut.',
  820629: 'Reinigt empfindliche Haut seifenfrei und ohne Parfüm, morgens wie abends.',
  778020:
    'Entfernt Make-up von Gesicht, Augen und Lippen in einem Schritt, ganz ohne Reiben. Kornblumenwasser beruhigt die Haut.',
  829934: 'Hamamelis klärt die Haut nach der Reinigung und verfeinert das Hautbild. Ohne Alkohol.',
  954081: 'Eine glatte Seite zum Abschminken, eine geprägte zum Reinigen. Die festen Ränder fusseln nicht.',
  1218164:
    'Hafer und Hyaluron versorgen trockene Haut den ganzen Tag mit Feuchtigkeit. Die Creme zieht rasch ein, glänzt nicht und eignet sich gut als Grundlage für Make-up.',
  545002: 'Ringelblume und Jojobaöl beruhigen Haut, die zu Rötungen neigt, und schützen sie vor Wind und Heizungsluft.',
  1048933:
    'Tagespflege und Sonnenschutz in einem: Das leichte Fluid schützt vor UVA- und UVB-Strahlen und weißelt nicht.',
  835794: 'Wenige, gut verträgliche Zutaten und kein Parfüm: die tägliche Pflege für empfindliche Haut.',
  1100568: 'Nachtkerzen- und Arganöl pflegen, während Du schläfst. Drei Tropfen auf die noch feuchte Haut genügen.',
  215633: 'Eine reichhaltige Creme mit Sheabutter und Ceramiden. Am Morgen fühlt sich die Haut glatt und erholt an.',
  854479:
    'Hyaluron in drei Molekülgrößen polstert die Haut mit Feuchtigkeit auf. Trage es unter Deiner gewohnten Creme auf.',
  269419: 'Fertig angerührte Heilerde für zehn Minuten Pause. Sie reinigt die Poren und mattiert glänzende Haut.',
  1175619: 'Augentrost und Koffein erfrischen müde Augenpartien. Ohne Parfüm, auch für Kontaktlinsenträger geeignet.',
  1211140:
    'Ein weiches Tuch aus Zellulose, getränkt mit Wildrosenserum. Nach 15 Minuten ist die Haut gut durchfeuchtet.',
  528618: 'Bienenwachs und Mandelöl schützen die Lippen vor Kälte und Wind. Mit einem Hauch Honig.',
  229946: 'Macht spröde Lippen über Nacht wieder weich. Ohne Duft, ohne Geschmack, ohne Mineralöl.',
  1443425:
    'Ein sanftes Blauviolett wie Flieder im Mai. Der breite Pinsel deckt den Nagel mit einem Strich, zwei Schichten halten bis zu fünf Tage.',
  1611577:
    'Ein warmer Pastellton, der zu jeder Haut passt. Der breite Pinsel deckt den Nagel mit einem Strich, zwei Schichten halten bis zu fünf Tage.',
  1661010:
    'Ein tiefes Grün mit glänzendem Finish. Der breite Pinsel deckt den Nagel mit einem Strich, zwei Schichten halten bis zu fünf Tage.',
  839357:
    'Duftet nach Klee, Kamille und frisch gemähtem Gras. Pflanzliche Tenside reinigen mild, Glycerin bewahrt die Haut vor dem Austrocknen.',
  1311682: 'Meeresmineralien und ein Hauch Minze machen morgens wach. Für Haut und Haar.',
  552616:
    'Das Öl wird unter der Dusche zu einer zarten Milch und duftet nach Nadelwald. Eincremen kannst Du Dir danach sparen.',
  165531: 'Ein frisches Duschgel für jeden Tag, mit Meersalz und hautneutralem pH-Wert.',
  150978: 'Honig und Hafermilch machen diese Dusche besonders cremig. Für trockene Haut, vor allem im Winter.',
  201588: 'Pflanzenölseife mit echtem Lavendelöl. Sie schäumt fein, hält lange und duftet auch im Wäscheschrank.',
  544755: 'Reinigt mild und pflegt mit Haferextrakt, auch wenn Du Dir oft die Hände wäschst.',
  925430: 'Füllt Deinen Seifenspender fast zweimal und spart dabei drei Viertel der Verpackung.',
  1342084:
    'Ätherisches Fichtennadelöl macht aus der Wanne einen Waldspaziergang. Wohltuend nach dem Sport und an kalten Tagen.',
  1191235: 'Meersalz mit Rosenblüten für ein Vollbad. Färbt das Wasser zartrosa und macht die Haut weich.',
  449734:
    'Die Perlen lösen sich im warmen Wasser auf und geben Mandelöl und Lavendelduft frei. Für einen ruhigen Abend.',
  1145775:
    'Mandelöl und Sheabutter pflegen trockene Haut den ganzen Tag. Zieht so schnell ein, dass Du Dich gleich anziehen kannst.',
  504096: 'Urea bindet Feuchtigkeit in sehr trockener, rauer Haut und lindert Spannungsgefühle. Ohne Parfüm.',
  914691: 'Ein wärmendes Massageöl mit Arnikablüten, das die Muskeln vor und nach dem Sport lockert.',
  1224451: 'Eine leichte Lotion mit Aloe vera für normale Haut. Angenehm kühl, auch im Sommer.',
  454268:
    'Ringelblume und Sheabutter pflegen beanspruchte Hände, ohne einen Fettfilm zu hinterlassen. Tastatur und Telefon bleiben sauber.',
  329011: 'Ein fester Balsam für rissige Hände nach Garten und Werkstatt. Am besten wirkt er über Nacht.',
  598141: 'Die Handcreme für Tasche, Schreibtisch und Spüle: mit Kamille, schnell eingezogen.',
  816465: 'Latschenkiefer belebt müde Füße, Urea macht raue Fersen wieder geschmeidig.',
  622903: 'Kühlt heiße Füße sofort und beugt Geruch vor. Lässt sich auch über Kopf sprühen.',
  291042:
    'Ein klarer Duft wie nach einem Sommerregen. Schützt 24 Stunden vor Geruch, ohne Aluminiumsalze und Treibgas.',
  1028044: 'Ohne Alkohol und Parfüm: brennt auch nach der Rasur nicht und hinterlässt keine weißen Flecken.',
  1263285: 'Natron und Salbei lassen Geruch gar nicht erst entstehen. Eine erbsengroße Menge reicht für den Tag.',
  283921: 'Trocknet schnell, pflegt die Achseln und duftet wie frische Wäsche.',
  993547:
    'Schützt sofort vor UVA- und UVB-Strahlen. Die wasserfeste Milch lässt sich leicht verteilen und klebt nicht.',
  147003: 'Hoher Schutz zum Aufsprühen, transparent und wasserfest. Erreicht auch den eigenen Rücken.',
  374578:
    'Sehr hoher Schutz für empfindliche Kinderhaut. Ohne Parfüm, extra wasserfest, und der Sand bleibt nicht kleben.',
  1140480: 'Aloe vera und Panthenol kühlen und beruhigen die Haut nach einem Tag in der Sonne.',
  544481:
    'Mit 1.450 ppm Fluorid gegen Karies und milder Krauseminze für frischen Atem. Feine Putzkörper entfernen Beläge und schonen den Zahnschmelz.',
  530380: 'Eine Tablette zerkauen, mit nasser Bürste putzen, fertig. Mit Fluorid, und leicht genug für jede Reise.',
  197686:
    'Schmeckt mild nach Himbeere und schützt Milchzähne mit 1.000 ppm Fluorid. Für Kinder von zwei bis sechs Jahren.',
  1102855: 'Erreicht, was die Bürste nicht schafft, und sorgt lange für frischen Atem. Mit Fluorid, ohne Alkohol.',
  617198: 'Gleitet dank Bienenwachs auch durch enge Zahnzwischenräume, ohne auszufasern.',
  1216163: 'Das Gel wird zu dichtem Schaum, über den die Klinge leicht gleitet. Aloe vera beugt Rasurbrand vor.',
  485169: 'Mit dem Pinsel aufgeschlagen ergibt sie einen sahnigen Schaum, der warm nach Sandelholz duftet.',
  758453: 'Beruhigt die Haut nach der Rasur mit Panthenol. Ohne Alkohol, brennt also nicht.',
  323185: 'Würziger Salbei tut Hals und Stimme gut. Ohne Zucker und einzeln gewickelt für unterwegs.',
  1103048:
    'Isländisch Moos legt sich wie ein Schutzfilm auf die gereizte Schleimhaut und lindert Hustenreiz und Heiserkeit.',
  1314241: 'Kräuterbonbons mit einem flüssigen Kern aus Waldhonig, wohltuend bei kratzigem Hals.',
  525809: 'Auf Brust und Rücken verrieben, lassen Eukalyptus und Kiefernnadel Dich freier durchatmen. Ab zwölf Jahren.',
  502158: 'Wärmt durch, wenn sich eine Erkältung ankündigt. Die ätherischen Öle steigen mit dem Dampf in die Nase.',
  1008890: 'Befeuchtet trockene Nasen und löst Krusten. Ohne Konservierungsstoffe und ohne Gewöhnungseffekt.',
  1070952: 'Vitamin C trägt zu einer normalen Funktion des Immunsystems bei. Ergibt ein Glas mit Zitronengeschmack.',
  1291306:
    'Für die Monate mit wenig Sonne: Vitamin D trägt zur Erhaltung normaler Knochen bei. Klein und leicht zu schlucken.',
  1081422:
    'Vitamin B12 trägt zur Verringerung von Müdigkeit bei. Eine sinnvolle Ergänzung, wenn Du Dich pflanzlich ernährst.',
  409602: '13 Vitamine und 10 Mineralstoffe in einer Tablette, die sie nach und nach über den Tag abgibt.',
  549037: 'Magnesium trägt zu einer normalen Muskelfunktion bei. Das Granulat nimmst Du direkt ein, ohne Wasser.',
  695155: 'Zink trägt zur Erhaltung normaler Haut, Haare und Nägel bei. Die Tablette gibt es über Stunden verteilt ab.',
  339643: 'Eisen trägt zur normalen Bildung roter Blutkörperchen bei, Vitamin C erhöht seine Aufnahme.',
  922899: 'Kalt gepresstes Leinöl liefert die Omega-3-Fettsäure ALA, rein pflanzlich und ohne Nachgeschmack.',
  914540: 'Baldrianwurzel, Hopfen und Melisse für den Abend. Nimm ein Dragee eine Stunde vor dem Schlafengehen.',
  779359: 'Extrakt aus Ginkgoblättern mit B-Vitaminen, die zu einer normalen Funktion des Nervensystems beitragen.',
  768661: 'Weiches Vlies mit hautfreundlichem Kleber: hält sicher und lässt sich ohne Ziepen abziehen. In zwei Größen.',
  245692: 'Mit Sternen, die im Dunkeln leuchten, ist das aufgeschlagene Knie halb so schlimm. Wasserabweisend.',
  1094595: 'Hält Kompressen an ihrem Platz, auch an Knie und Ellenbogen. Je 6 cm breit und 4 m lang.',
  1237945: 'Ringelblume und Dexpanthenol unterstützen die Haut bei kleinen Schrammen und rissigen Stellen.',
  694617: 'Kühlt angenehm nach Stößen und langen Wanderungen. Zieht schnell ein und fettet nicht.',
  682187: 'Wärmt verspannte Schultern und den unteren Rücken über Stunden. Wasch Dir danach gut die Hände.',
  249737: 'Besonders weich für die ersten Monate. Ein Streifen zeigt an, wann es Zeit zum Wickeln ist.',
  1102320:
    'Der Vorrat für Babys, die sich drehen und strampeln: Dehnbare Seiten machen alles mit, der Saugkern hält bis zu zwölf Stunden trocken.',
  969327:
    'Sitzt auch beim Krabbeln und bei den ersten Schritten. Drei Saugkanäle verteilen die Nässe gleichmäßig, damit nichts durchhängt, und doppelte Bündchen halten die ganze Nacht dicht.',
  886272:
    'Für Kinder, die zum Wickeln nicht liegen bleiben: hochziehen wie eine Unterhose, zum Ausziehen an den Seiten aufreißen.',
  1228417:
    'Eine zuverlässige Windel für Tag und Nacht, mit atmungsaktiver Außenseite und wiederverschließbaren Laschen.',
  432569: 'Dicke, weiche Tücher aus Pflanzenfasern mit Kamille. Der Deckel hält sie bis zum letzten feucht.',
  452104: '99 % Wasser und kein Parfüm: sanft genug für Po, Hände und Gesicht, vom ersten Tag an.',
  832094:
    'Wäscht Babys von Kopf bis Fuß und brennt nicht in den Augen. Der Spender lässt sich mit einer Hand bedienen.',
  942710: 'Ein milchiges Bad mit Mandelöl, das zarte Haut schon in der Wanne pflegt.',
  229819: 'Macht Berge aus Schaum, färbt das Wasser blau und die Wanne nicht. Ab drei Jahren.',
  326055: 'Zinkoxid schützt den Po vor Nässe und lässt Rötungen schneller abklingen.',
  459248: 'Reines Sonnenblumenöl mit Vitamin E, zum Reinigen, Pflegen und für die Babymassage.',
  1227824: 'Der wasserfreie Balsam schützt Wangen, Nase und Hände beim Spaziergang im Winter.',
  858830: 'Fein pürierte Äpfel und Birnen, sonst nichts. Ab dem fünften Monat, pur oder zum Getreidebrei.',
  1298653: 'Vollkornhafer, der sich ohne Kochen mit Milch oder Wasser anrühren lässt. Ungesüßt, ab dem fünften Monat.',
  498070: 'Ein milder erster Mittagsbrei mit einem Löffel Rapsöl und ohne Salz. Ab dem fünften Monat.',
  633979: 'Püriertes Obst für unterwegs, ohne Zuckerzusatz. Ab einem Jahr, am besten vom Löffel.',
  428313: 'Milder, ungesüßter Tee aus Fenchelsamen in 20 Beuteln, für Kinder ab vier Jahren.',
  1234414: 'Kleine Waffeln für kleine Hände, nur mit Apfelsaft gesüßt. Ab dem achten Monat.',
  448003: 'Knusprige Ringe aus Dinkel, gut zu greifen und ohne Salz. Ab einem Jahr.',
  1289074: 'Scharfer Ingwer und frische Zitronenschale wärmen von innen. 20 Beutel, acht Minuten ziehen lassen.',
  754339: 'Melisse, Minze, Thymian und Kornblumen, grob geschnitten. Ein milder Tee für den ganzen Tag.',
  1136091: 'Hagebutte, Heidelbeere und Brombeere ergeben einen tiefroten Tee, der auch kalt schmeckt.',
  376208: 'Ein frischer, leicht grasiger Grüntee. Mit 70 °C warmem Wasser aufgießen und zwei Minuten ziehen lassen.',
  782822: 'Von Natur aus ohne Koffein, mit echter Vanille. Schmeckt auch mit einem Schuss Milch.',
  1322022:
    'Arabicabohnen aus dem Hochland, langsam in der Trommel geröstet und für den Filter gemahlen. In der Tasse weich und säurearm, mit Noten von Nuss und Milchschokolade.',
  284938: 'Ein kräftiger Espresso mit dichter Crema und Kakaonote, in Kapseln aus Pflanzenfasern.',
  1201654: 'Gerösteter Dinkel und Zichorie, malzig im Geschmack und ohne Koffein. Löst sich in Wasser oder Milch.',
  737762: 'Mit 40 % Kakao schokoladiger und weniger süß als gewohnt. Löst sich auch in kalter Milch.',
  350418: 'Im Ofen gebackene Haferflocken mit gerösteten Haselnüssen. Bleibt auch in Milch lange knusprig.',
  190081: 'Aus dem vollen Korn fein gewalzt. Für Müsli, Porridge und Kekse.',
  759967: 'Mit heißer Milch übergießen, drei Minuten warten: ein warmes Frühstück mit Apfelstücken und Zimt.',
  909539:
    'Vier Sorten Vollkornflocken und ein Drittel Früchte. Die Süße kommt allein von Datteln, Rosinen und Aprikosen.',
  807011: 'Mild und von Natur aus leicht süß. Passt zu Müsli und Kaffee und eignet sich zum Backen.',
  615624: 'Direkt gepresst aus Äpfeln von Streuobstwiesen und nicht gefiltert. Vor dem Öffnen schütteln.',
  482602: 'Aus leicht gerösteten Mandeln, ganz ohne Zucker. Fein in Smoothies und im Porridge.',
  1209155: 'Nichts als geröstete Mandeln, cremig vermahlen. Setzt sich Öl ab, rührst Du es einfach wieder unter.',
  955029:
    'Ein milder, flüssiger Honig von Sommerblüten, in einer Flasche, die nicht tropft. Nicht für Kinder unter einem Jahr.',
  1301343: '70 % sonnenreife Aprikosen, fein passiert und schonend eingekocht.',
  202433: 'Ganze Cashewkerne, etwas Honig und eine Prise Meersalz. Macht satt bis zur nächsten Mahlzeit.',
  282037: 'Lange conchiert und darum zart im Schmelz, mit fruchtiger Kakaonote.',
  570177: 'Datteln, Mandeln und Kakao, kalt gepresst. Schmeckt wie ein Brownie und kommt ohne Zuckerzusatz aus.',
  142565: 'Cashews, Mandeln, Haselnüsse und Walnüsse mit Sultaninen. Der Beutel lässt sich wieder verschließen.',
  1291924: 'Luftig gebacken aus Linsenmehl und kräftig mit geräucherter Paprika gewürzt.',
  1101339: 'Weiche Fruchtgummis mit Saft von Johannisbeere, Orange und Apfel, geliert mit Pektin.',
  567770: 'Durch Bronze gezogen und langsam getrocknet, damit die Sauce gut haftet. In neun Minuten bissfest.',
  313899: 'Geschält und in zehn Minuten gar, ganz ohne Einweichen. Für Suppen, Currys und Aufstriche.',
  1179866: 'Kernige Penne aus dem vollen Hartweizenkorn, reich an Ballaststoffen. Kochzeit: acht Minuten.',
  906120: 'Duftender Langkornreis, der locker und körnig kocht. In zwölf Minuten fertig.',
  139054: 'Nudeln aus nichts als roten Linsen: reich an Eiweiß und von Natur aus glutenfrei.',
  1322591: 'Am Tag der Ernte kalt extrahiert. Fruchtig, mit leichter Schärfe, für Salate und sanftes Dünsten.',
  1239791: 'Sellerie, Karotte, Lauch und Liebstöckel, getrocknet und gemahlen. Ergibt neun Liter Brühe.',
  264693: 'Aus besonders ölsäurereichen Kernen: hoch erhitzbar und neutral im Geschmack.',
  1303544: 'Hält weiße Wäsche weiß und löst Flecken schon ab 30 °C. Reicht für 20 Waschladungen.',
  479787: 'Wäscht Buntes ab 20 °C sauber und bewahrt die Farben vor dem Verblassen. Reicht für 27 Waschladungen.',
  293022: 'Ohne Enzyme und Bleiche, damit Wolle und Seide weich und in Form bleiben. Für Maschine und Handwäsche.',
  1223686: 'Ohne Duft- und Farbstoffe, für empfindliche Haut und Babywäsche. Reicht für 20 Waschladungen.',
  722512: 'Macht die Wäsche weich, erleichtert das Bügeln und duftet dezent nach Baumwollblüte.',
  771526: 'Aktivsauerstoff löst Flecken von Obst, Kaffee und Rotwein. Zum Einweichen oder als Zugabe zur Wäsche.',
  140943: 'Das alte Hausmittel gegen Fett, Gras und Kragenränder: anfeuchten, einreiben, zehn Minuten warten, waschen.',
  251369: 'Orangenöl löst Fett und Schmutz von Böden, Fliesen und Arbeitsflächen. Eine Kappe reicht für einen Eimer.',
  328066: 'Löst Eingebranntes von Herd, Backblech und Dunstabzug. Aufsprühen, zwei Minuten warten, abwischen.',
  901425: 'Feines Quarzmehl reinigt Töpfe, Spülen und Emaille gründlich. Nicht für Acryl und lackierte Flächen.',
  590192: 'Entfernt Kalk und Seifenreste von Armaturen, Fliesen und Duschwänden. Nicht für Marmor.',
  245616: 'Das dicke Gel haftet auch unter dem Rand und löst dort Kalk und Urinstein.',
  765538: 'Reine Zitronensäure für Wasserkocher, Duschkopf und Waschmaschine. Zwei Esslöffel auf einen Liter Wasser.',
  1121092: 'Reinigt Fenster und Spiegel streifenfrei und trocknet im Nu.',
  664835: 'Reißfeste Beutel aus Recyclingfolie, mit Zugband zum Verschließen und Tragen.',
  655801: 'Saugen das Zehnfache ihres Gewichts auf und lassen sich bei 60 °C waschen.',
  677349: 'Weiche Tücher aus Recyclingfasern, zum feuchten Wischen wie zum Abstauben. Waschbar bei 60 °C.',
  222406: 'Ein paar Tropfen lösen Fett auch in lauwarmem Wasser. Duftet frisch nach Gurke.',
  409515: 'Gründlich zum Geschirr und mild zu den Händen, ohne Duft- und Farbstoffe.',
  930766: 'Reiniger, Klarspüler und Salzfunktion in einem Tab. Die Hülle löst sich im Wasser auf.',
  509188: 'Lässt Gläser und Besteck schneller und ohne Wasserflecken trocknen.',
  1227142: 'Grobes Siedesalz hält den Enthärter der Spülmaschine in Gang und schützt vor Kalk.',
  493979: 'Drei weiche Lagen aus 100 % Altpapier, ohne Chlor gebleicht. 200 Blatt auf jeder Rolle.',
  680021: 'Saugstark und auch nass reißfest, aus 100 % Altpapier. Die Blätter lassen sich halbieren.',
  169052: 'Vier Lagen, weich zur Nase und fest genug, um eine Runde in der Waschmaschine zu überstehen.',
  926260: 'Zarte Tücher zum Abschminken und Naseputzen, einzeln aus der Box zu zupfen.',
  1545732:
    'So hell wie eine Glühlampe mit 60 Watt, bei einem Verbrauch von nur 7 Watt. Das warmweiße Licht ist sofort da, flimmert nicht und passt ins Wohnzimmer wie ins Schlafzimmer.',
  1100262: 'Ein leicht verdauliches Alleinfutter mit Huhn und Reis für ausgewachsene Hunde aller Rassen.',
  506600: 'Saftige Stücke vom Rind mit Karotten, schonend gegart. Ein Alleinfutter ohne Zucker.',
  1100479: 'Lamm als einzige tierische Eiweißquelle, dazu Süßkartoffel. Für Hunde mit empfindlichem Magen.',
  1070063: 'Die gerillte Form reibt beim Kauen Zahnbelag ab. Sieben Stangen für eine Woche.',
  553420: 'Kleine, weiche Happen fürs Training, die in der Jackentasche nicht krümeln.',
  508881: 'Auf Hundehaut abgestimmt und ohne Parfüm. Hafer macht das Fell weich und gut kämmbar.',
  964665:
    'Knusprige Kroketten mit Lachs und Taurin für ausgewachsene Katzen. Omega-3-Fettsäuren lassen das Fell glänzen.',
  333598: 'Zarte Geflügelstücke in viel Sauce, ohne Getreide und Zucker. Genau eine Mahlzeit.',
  159502: 'Extra kleine Kroketten mit viel Eiweiß für Katzen im ersten Lebensjahr.',
  916454: 'Hilft, verschluckte Haare auf natürlichem Weg auszuscheiden. Die meisten Katzen schlecken sie vom Finger.',
  1146735: 'Bildet feste Klumpen, bindet Geruch und staubt kaum. Viel leichter zu tragen als Tonstreu.',
  267695: 'Außen knusprig, innen cremig mit Käse gefüllt: die Belohnung für zwischendurch.',
  1047484:
    'Sonnengetrocknetes Heu vom ersten Schnitt mit Kamillenblüten. Das Grundfutter für Kaninchen und Meerschweinchen.',
  641928: 'Wiesenkräuter und getrocknetes Gemüse, ohne Getreide. Die groben Fasern sorgen für den nötigen Zahnabrieb.',
  1111821: 'Sonnenblumenkerne, Haferflocken und Fett für Gartenvögel. Ohne Netz, in dem sie sich verfangen könnten.',
};
