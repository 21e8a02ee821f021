import type { Content } from './content.ts'

export const statisticsLecture: Content = {
  language: 'de',
  transcript: `
Dr. Katrin Albers: Guten Morgen zusammen. Heute geht es um den Unterschied zwischen Mittelwert und Median, und darum, warum Zeitungen ihn so gern übersehen.
Dr. Katrin Albers: Stellen Sie sich ein Café mit neun Gästen vor, die alle zwischen dreißig- und vierzigtausend Euro im Jahr verdienen.
Dr. Katrin Albers: Jetzt kommt eine Milliardärin herein. Der Mittelwert springt auf über hundert Millionen. Der Median bewegt sich kaum.
Student: Heißt das, der Mittelwert ist falsch?
Dr. Katrin Albers: Nein, er beantwortet nur eine andere Frage. Er sagt, was jeder bekäme, wenn man alles gleich verteilt. Der Median sagt, wie es der Person in der Mitte geht.
Studentin: Und welchen nehme ich in der Hausarbeit?
Dr. Katrin Albers: Beide. Wenn sie weit auseinanderliegen, haben Sie schon etwas über die Verteilung gelernt, bevor Sie überhaupt ein Diagramm gezeichnet haben.
Dr. Katrin Albers: Für nächste Woche rechnen Sie bitte die Aufgaben drei bis sieben. Die Lösungen besprechen wir in der Übung am Donnerstag.`,
  summary: {
    title: 'Mittelwert und Median beantworten verschiedene Fragen',
    overview:
      'Die Vorlesung zeigt am Beispiel eines Cafés, wie ein einzelner Ausreißer den Mittelwert verschiebt, den Median aber kaum.',
    keywords: ['Statistik', 'Mittelwert', 'Median', 'Ausreißer'],
    takeaways: [
      ['Ausreißer', 'Ein einziger extremer Wert verändert den Mittelwert stark.'],
      ['Beide angeben', 'Liegen sie weit auseinander, ist die Verteilung schief.'],
    ],
    body: `## Für die Klausur

- Der **Mittelwert** ist die Summe aller Werte durch ihre Anzahl.
- Der **Median** ist der Wert in der Mitte der sortierten Reihe.

## Hausaufgabe

Aufgaben 3 bis 7, Besprechung am Donnerstag in der Übung.`,
  },
  questions: ['Wann ist der Median aussagekräftiger?', 'Was muss ich bis Donnerstag erledigen?'],
  flashcards: [
    ['Was ist der Median?', 'Der Wert in der Mitte der sortierten Reihe.'],
    ['Wie reagiert der Mittelwert auf Ausreißer?', 'Er verschiebt sich stark.'],
  ],
}

export const productPlanning: Content = {
  language: 'ja',
  transcript: `
田中 葵: それでは、春の新商品について始めましょう。まず、試食会の結果からお願いします。
佐藤 健: はい。四十二名に参加していただいて、柚子味が一番人気でした。「甘すぎない」という感想が多かったです。
田中 葵: 抹茶味はどうでしたか。
佐藤 健: 年配の方には好評でしたが、若い方には少し苦いという意見がありました。
中村 由美: パッケージの案は二つあります。一つは和紙風、もう一つはシンプルな白です。
田中 葵: 店頭で目立つのはどちらですか。
中村 由美: 棚に並べてみたら、白のほうが遠くからでもよく見えました。
田中 葵: では白で進めましょう。発売日は三月二十日のままで大丈夫ですか。
佐藤 健: 工場の予定は押さえてあります。来週の金曜日までに数量を決めていただければ間に合います。
田中 葵: わかりました。数量は木曜日に私から連絡します。`,
  summary: {
    title: '春の新商品は柚子味、白いパッケージで発売',
    overview: '試食会の結果をもとに味とパッケージを決め、三月二十日の発売に向けて予定を確認した。',
    keywords: ['新商品', '試食会', 'パッケージ', '発売日'],
    takeaways: [
      ['柚子味に決定', '四十二名の試食会で一番人気。甘すぎない点が好評だった。'],
      ['白いパッケージ', '店頭で遠くからでもよく見える。'],
    ],
    body: `## 決定事項

- 味：柚子
- パッケージ：白
- 発売日：三月二十日

## 次にすること

- 田中：木曜日までに数量を連絡する
- 佐藤：金曜日に工場へ発注する`,
  },
  questions: ['発売日はいつですか？', '抹茶味の評価を教えてください'],
  flashcards: [['一番人気の味は？', '柚子味。']],
}

export const grandmotherInterview: Content = {
  language: 'es',
  transcript: `
Lucía: Abuela, ¿me cuentas otra vez cómo era el mercado cuando eras niña?
Carmen: Ay, el mercado. Olía a pescado y a pan caliente. Mi madre me mandaba a las siete, antes de que se llevaran lo bueno.
Lucía: ¿Ibas tú sola?
Carmen: Con mi hermano Paco, que se comía la mitad del pan por el camino. Luego le echábamos la culpa al perro.
Lucía: ¿Y el abuelo? Lo conociste allí, ¿no?
Carmen: Vendía naranjas con su padre. Siempre me ponía una de más en la bolsa y decía que se había equivocado al contar.
Lucía: ¿Cuánto tiempo se estuvo equivocando?
Carmen: Tres años. Al cuarto le dije que aprendiera a contar o que me pidiera la mano.
Lucía: ¿Y qué hizo?
Carmen: Las dos cosas, hija. Las dos cosas.`,
  summary: {
    title: 'Una naranja de más',
    overview:
      'Carmen recuerda las mañanas en el mercado de su infancia y cómo conoció allí a su marido, que vendía naranjas con su padre.',
    keywords: ['familia', 'mercado', 'infancia', 'recuerdos'],
    takeaways: [
      ['El mercado a las siete', 'Iba con su hermano Paco antes de que se llevaran lo bueno.'],
      ['Tres años de naranjas', 'Él siempre le ponía una de más, hasta que ella le habló claro.'],
    ],
    body: `## Para el libro de la familia

> Al cuarto le dije que aprendiera a contar o que me pidiera la mano.

Preguntar la próxima vez: el nombre del puesto, la calle, las fotos de la boda.`,
  },
  questions: ['¿Cómo se conocieron los abuelos?', '¿Quién era Paco?'],
  flashcards: [],
}

export const siteMeeting: Content = {
  language: 'fr',
  transcript: `
Claire Morel: Bonjour à tous. On commence par le toit, puisqu'il annonce de la pluie pour jeudi.
Bruno Petit: Les tuiles sont arrivées ce matin. À quatre, on a fini la face nord mercredi soir.
Claire Morel: Et la face sud ?
Bruno Petit: La semaine prochaine. On met une bâche en attendant, c'est prévu.
Sonia Benali: Pour l'électricité, il me manque le plan corrigé de la cuisine. Sans lui, je ne peux pas percer.
Claire Morel: Je vous l'envoie avant midi. Les fenêtres ?
Sonia Benali: Livraison repoussée au 14. Le fournisseur s'excuse et offre les poignées.
Claire Morel: Alors on décale les peintres de trois jours. Je les appelle tout de suite.`,
  summary: {
    title: 'Le toit avance, les fenêtres ont du retard',
    overview:
      'Point hebdomadaire du chantier : la face nord du toit sera terminée mercredi, la livraison des fenêtres est repoussée au 14.',
    keywords: ['chantier', 'toit', 'fenêtres', 'planning'],
    takeaways: [
      ['Pluie jeudi', 'La face nord sera prête, la face sud sera bâchée.'],
      ['Peintres décalés', 'Ils commencent trois jours plus tard, à cause des fenêtres.'],
    ],
    body: `## À faire

- Claire : envoyer le plan de la cuisine avant midi, appeler les peintres
- Bruno : finir la face nord mercredi
- Sonia : percer dès que le plan est là`,
  },
  questions: ['Pourquoi les peintres commencent-ils plus tard ?'],
  flashcards: [],
}

export const bookClub: Content = {
  language: 'zh',
  transcript: `
林晓: 今天我们聊第三章。大家读完有什么感觉？
陈伟: 我觉得节奏突然慢下来了，不过那段写河边的雨，我读了两遍。
赵敏: 我倒是喜欢它慢。前两章一直在赶路，这里终于有时间看清楚人物。
林晓: 那封没有寄出去的信，你们怎么理解？
陈伟: 他其实早就知道答案，只是不想让对方也知道。
赵敏: 或者他写信就是为了自己。寄不寄出去，对他来说已经不重要了。
林晓: 这个说法我喜欢。下周我们读第四章和第五章，请每个人带一个问题来。`,
  summary: {
    title: '一封没有寄出去的信',
    overview: '读书会讨论了第三章：节奏放慢，人物更清晰，大家对那封信有两种不同的理解。',
    keywords: ['读书会', '第三章', '人物', '信'],
    takeaways: [
      ['慢下来的一章', '有人觉得突然，有人觉得正好。'],
      ['两种理解', '不想让对方知道，或者只是为自己而写。'],
    ],
    body: `## 下周

- 读第四章和第五章
- 每个人带一个问题`,
  },
  questions: ['大家怎么理解那封信？', '下周要准备什么？'],
  flashcards: [],
}
