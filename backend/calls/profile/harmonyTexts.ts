/*
 * Holds the wording of the harmony record, as data without logic. The paragraphs on signs are
 * picked by a number, the distance between two elements, and those on character by the axis. Every
 * text is a triple in Turkish, English and German, in that order, from which the reader's language
 * is taken later. The code that builds the record copies keys unchanged and walks the sign entries
 * from first to last, so moving an entry here moves its paragraph on the page.
 */
import type { Text } from '../../world/language';
import type { CharacterAxis } from '../../world/questions/character';

/**
 * What the signs of two members say together. There is one text for each distance of their elements: the same,
 * neighbours, kindred ones, and fire with water.
 */
export const zodiacTexts: {
  /**
   * Handed to the app as it stands with the finished paragraph. It is not translated and plays no
   * part in choosing a text, so a new name here has to be one the app can deal with.
   */
  key: string;
  /**
   * The heading stays the same whatever the distance is; only the text below it changes with the
   * two members.
   */
  title: Text;
  /**
   * Names the distance that chooses the text. `sun` compares the sun signs of the two, `moon`
   * their moon signs. `both` crosses them, the sun of each with the moon of the other, and takes
   * the smaller result: crossed distances of 3 and 1 lead to the text at index 1. The names must
   * match the keys of the distances worked out for the record, as they are used to look them up.
   */
  by: 'sun' | 'moon' | 'both';
  /**
   * The position in the list is the distance, so the order carries meaning: index 0 is for equal
   * elements and index 3 for those furthest apart. Elements 1 and 3 have a distance of 2 and get
   * the third text. The order of the members doesn't matter, because the distance has no sign.
   * Swapping two texts would tell members the wrong thing without any error, and a distance with
   * no text here falls back to the general empty wording, so each entry needs all four.
   */
  texts: Text[];
}[] = [
  {
    key: 'heart_arrow',
    title: ['Aşkta', 'In love', 'In der Liebe'],
    by: 'sun',
    texts: [
      [
        'Sevginizi aynı dilde gösterirsiniz. Çoğu zaman söze bile gerek kalmaz.',
        'You show your love in the same language. Often no words are needed.',
        'Sie zeigen Ihre Liebe auf dieselbe Weise. Oft braucht es dafür keine Worte.',
      ],
      [
        'Biriniz yavaş, biriniz çabuk ısınır. Birbirinize zaman tanırsanız bağınız kökleşir.',
        'One of you warms up slowly, the other at once. Give each other time and your bond takes root.',
        'Einer von Ihnen braucht Zeit, der andere ist sofort Feuer und Flamme. Mit Geduld wächst Ihre Bindung.',
      ],
      [
        'İkiniz de sözden çok davranışa bakarsınız. Küçük ilgiler aranızda büyük bir güvene dönüşür.',
        'You both look at deeds more than at words. Small kindnesses grow into great trust.',
        'Sie beide achten mehr auf Taten als auf Worte. Aus kleinen Aufmerksamkeiten wird großes Vertrauen.',
      ],
      [
        'Duygularınız güçlü, yollarınız farklı. Kırıldığınızda bunu söylemek sizi yakınlaştırır.',
        'Your feelings are strong, your ways differ. Saying when you are hurt brings you closer.',
        'Ihre Gefühle sind stark, Ihre Wege verschieden. Offen zu sagen, was weh tut, bringt Sie einander näher.',
      ],
    ],
  },
  {
    key: 'tada',
    title: ['Birlikte', 'Together', 'Gemeinsam'],
    by: 'both',
    texts: [
      [
        'Aynı şeylere gülersiniz. Sıradan bir pazar günü bile size güzel gelir.',
        'You laugh at the same things. Even an ordinary Sunday feels good to you.',
        'Sie lachen über dieselben Dinge. Auch ein gewöhnlicher Sonntag tut Ihnen gut.',
      ],
      [
        'Biriniz planlar, diğeriniz neşe katar. Ortak bir hedefiniz olduğunda sizi durdurmak zor.',
        'One of you plans, the other adds the fun. With a shared goal you are hard to stop.',
        'Einer plant, der andere bringt Schwung hinein. Mit einem gemeinsamen Ziel sind Sie kaum aufzuhalten.',
      ],
      [
        'Birbirinize yeni kapılar açarsınız. Tek başınıza denemeyeceğiniz şeyleri birlikte seversiniz.',
        'You open new doors for each other and come to love what neither would have tried alone.',
        'Sie öffnen einander neue Türen und entdecken Dinge, die Sie allein nie versucht hätten.',
      ],
      [
        'Günlük işlerde ayrı düşünebilirsiniz. İşi paylaşınca ikinizin de yükü hafifler.',
        'You may see everyday matters differently. Share them out and both of you will feel lighter.',
        'Im Alltag sind Sie manchmal verschiedener Meinung. Gut verteilt, wird es für beide leichter.',
      ],
    ],
  },
  {
    key: 'magnet',
    title: ['Aranızdaki çekim', 'What draws you together', 'Was Sie anzieht'],
    by: 'moon',
    texts: [
      [
        'Birbirinizin ruh hâlini bir bakışta anlarsınız. Bu tanıdıklık size huzur verir.',
        'You read each other’s mood at a glance. That familiarity gives you peace.',
        'Sie erkennen die Stimmung des anderen auf einen Blick. Diese Vertrautheit gibt Ihnen Ruhe.',
      ],
      [
        'Olaylara farklı bakmanız sohbetinizi canlı tutar. Birbirinizi dinledikçe yakınlaşırsınız.',
        'Seeing things differently keeps your talks lively. The more you listen, the closer you get.',
        'Verschiedene Blickwinkel halten Ihre Gespräche lebendig. Je mehr Sie zuhören, desto näher kommen Sie sich.',
      ],
      [
        'Birinizin eksik bıraktığını diğeriniz tamamlar. Yan yana kendinizi daha cesur hissedersiniz.',
        'What one of you leaves open, the other completes. Side by side you feel braver.',
        'Was einer offenlässt, ergänzt der andere. Seite an Seite fühlen Sie sich mutiger.',
      ],
      [
        'Zıtlıklarınız merak uyandırır. Biriniz coşar, diğeriniz dengeler.',
        'Your contrasts make you curious. One of you is full of fire, the other keeps the balance.',
        'Ihre Gegensätze machen neugierig. Einer sprüht vor Begeisterung, der andere sorgt für Balance.',
      ],
    ],
  },
];

/**
 * One heading with a text for each axis. The record type makes the compiler ask for a text in both
 * groups as soon as an axis is added. Which axis is used depends on rank, not on size: the
 * smallest distance picks from `together` and the largest from `care`, even when the two are
 * nearly equal. The texts therefore speak of the axis in general and never say which of the two
 * members stands on which side.
 */
type AxisTexts = { title: Text; texts: Record<CharacterAxis, Text> };

/** About the axis on which the two stand closest, and the one on which they stand furthest apart. */
export const characterTexts: { together: AxisTexts; care: AxisTexts } = {
  together: {
    title: ['Sizi ne birleştiriyor?', 'What brings you together?', 'Was verbindet Sie?'],
    texts: {
      e: [
        'Kalabalığa da sessizliğe de aynı ölçüde ihtiyaç duyarsınız. Akşam planı yapmak sizin için kolay.',
        'You need company and quiet in the same measure, so planning an evening is easy for you.',
        'Sie brauchen Gesellschaft und Ruhe im gleichen Maß. Einen Abend zu planen, fällt Ihnen leicht.',
      ],
      s: [
        'Dünyaya benzer bir gözle bakarsınız. Anlattıklarınızı uzun uzun açıklamanız gerekmez.',
        'You look at the world with similar eyes and need no long explanations.',
        'Sie sehen die Welt mit ähnlichen Augen und müssen einander wenig erklären.',
      ],
      t: [
        'Kararlarınızı aynı terazide tartarsınız. Bu, zor günlerde size güven verir.',
        'You weigh decisions on the same scales. That gives you confidence on hard days.',
        'Sie treffen Entscheidungen nach demselben Maß. Das gibt Ihnen an schweren Tagen Sicherheit.',
      ],
      j: [
        'Düzen ve rahatlık konusunda anlaşırsınız. Aynı evde yaşamak size kolay gelir.',
        'You agree on order and ease, so sharing a home comes naturally to you.',
        'Bei Ordnung und Gelassenheit sind Sie sich einig. Ein gemeinsames Zuhause fällt Ihnen leicht.',
      ],
    },
  },
  care: {
    title: [
      'Nelere dikkat etmelisiniz?',
      'What should you watch out for?',
      'Worauf sollten Sie achten?',
    ],
    texts: {
      e: [
        'Biriniz yalnız kalmak istediğinde bunu soğukluk sanmayın, o böyle dinleniyor.',
        'When one of you wants to be alone, don’t take it for coldness: it is a way to rest.',
        'Wenn einer von Ihnen allein sein möchte, ist das keine Kälte, sondern Erholung.',
      ],
      s: [
        'Biriniz ayrıntıyı, diğeriniz bütünü görür. Acele karar vermeden birbirinizi dinleyin.',
        'One of you sees the details, the other the whole. Hear each other out before you decide.',
        'Einer sieht die Einzelheiten, der andere das Ganze. Hören Sie einander an, bevor Sie entscheiden.',
      ],
      t: [
        'Biriniz çözüm ararken diğeriniz anlaşılmak ister. Önce hangisi gerektiğini sorun.',
        'While one of you looks for a solution, the other wants to be understood. Ask first which is needed.',
        'Während einer nach einer Lösung sucht, möchte der andere verstanden werden. Fragen Sie zuerst, was gebraucht wird.',
      ],
      j: [
        'Biriniz planı, diğeriniz sürprizi sever. Tatilin yarısını planlayın, yarısını boş bırakın.',
        'One of you likes plans, the other surprises. Plan half of your vacation and leave the rest open.',
        'Einer mag Pläne, der andere Überraschungen. Planen Sie den halben Urlaub und lassen Sie den Rest offen.',
      ],
    },
  },
};
