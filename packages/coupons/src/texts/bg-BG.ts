/*
 * Holds the Bulgarian texts of the coupon features as one nested table of plain strings, without
 * any logic. Code reaches a text by its path, joined with dots: `accessibility.coupon-code` is the
 * entry `coupon-code` in the top-level group `accessibility`. Names in double braces are filled in
 * by the caller, so they belong to the code and must stay as they are when the wording around them
 * changes. The `CouponTexts` annotation has the compiler hold the table against the shape shared
 * with the other languages.
 */
import type { CouponTexts } from './de-DE';

/**
 * Singular and plural are separate keys, and only the plural takes `{{count}}`: 3 gives "Имате 3
 * купона за този продукт". Bulgarian uses the form "купона" after a number and "купони" without
 * one, so the two can't be swapped freely. The uses left stand behind a colon, which reads
 * correctly for 1 as well as for 5. The scan messages send the customer to „Купони“, the wording
 * of `couponcenter.title`, so a new title has to be carried over into them. Group names recur at
 * several levels, as `accessibility` does, and only the full path tells them apart.
 */
export const bgBG: CouponTexts = {
  coupon: {
    'valid-until': 'Валиден до {{date}}',
    coupon: 'Купон за Вас',
    'redemption-channel': { online: 'Важи само онлайн', 'qv-store': 'Важи само в qv магазин' },
    newBadge: 'НОВО',
    usage: {
      'redeemable-x-times': 'Оставащи използвания: {{remainingUsages}}',
      'redeemable-multiple-times': 'Важи многократно',
    },
    accessibility: { 'navigate-to-details-page': 'Към подробностите за купона', 'activate-coupon': 'Активирай купона' },
  },
  accessibility: {
    'your-coupon': 'Вашият купон: {{headline}}',
    activate: 'Активирай',
    close: 'Затвори',
    'coupon-badge': 'Етикет за купон',
    'to-coupon-detail-page-info-text': 'Отваря подробностите за купона',
    'already-activated': 'Вече е активиран',
    'activate-coupon': 'Активирай купона',
    'your-new-coupon': 'Вашият нов купон',
    'your-new-coupons': 'Вашите нови купони',
    'activate-coupon-info-text':
      'Активира купона, за да можете да го използвате при следващата си покупка, когато сканирате своя QR код.',
    'already-activated-coupon-info-text': 'Вече сте активирали този купон.',
    'to-payback-info-text': 'Отвежда Ви към PAYBACK',
    'usable-coupon': 'Имате купон, който можете да използвате за този продукт',
    'payback-coupon': 'PAYBACK купон: {{headline}}',
    'coupon-code': 'Кодът на купона е {{code}}',
  },
  'user-messages': {
    'activation-successful': 'Купонът Ви е активиран успешно',
    'activation-failed': 'Купонът Ви не можа да бъде активиран.',
    'no-connection': 'Няма интернет връзка',
    'coupon-refresh-failed': 'Купоните Ви не можаха да бъдат обновени. (Код {{errorCode}})',
  },
  'products-for-coupon': {
    'headline-prefix': 'Купон за Вас: {{headline}}',
    'payback-points': 'точки',
    accessibility: {
      'coupon-count-slider-singular': 'Имате един купон за този продукт',
      'coupon-count-slider-plural': 'Имате {{count}} купона за този продукт',
      'coupon-detail-layer-info-text': 'Отваря прозорец с подробности за купона',
    },
  },
  couponcenter: {
    title: 'Купони',
    fab: { title: 'Клиентска карта' },
    noConnection: {
      title: 'Няма интернет връзка',
      subtitle: 'Нужна е активна интернет връзка. Моля, проверете настройките за мобилни данни или Wi-Fi.',
      tryAgain: 'Опитайте отново',
    },
    notLoggedIn: {
      title: 'Възползвайте се от персонални предимства',
      subtitle:
        'Тук ще намерите всички купони от qv, lumeno и PAYBACK. Просто ги активирайте и ги използвайте в qv магазин или онлайн.',
      login: 'Вход',
    },
    tabs: {
      'not-activated': 'Неактивирани',
      activated: 'Активирани',
      'no-nonactivated-coupons': 'Вече сте активирали всички купони',
      'no-activated-coupons': 'Все още нямате активирани купони',
      'no-coupons': 'Не виждате купони?',
      'no-coupons-subtitle': 'Засега нямаме купони за Вас. Моля, проверете отново по-късно.',
      accessibility: {
        'not-activated-coupon-count-singular': 'Имате един неактивиран купон',
        'not-activated-coupon-count-plural': 'Имате {{count}} неактивирани купона',
        'activated-coupon-count-singular': 'Имате един активиран купон',
        'activated-coupon-count-plural': 'Имате {{count}} активирани купона',
        'show-not-activated-coupons': 'Покажи неактивираните купони',
        'show-activated-coupons': 'Покажи активираните купони',
      },
    },
    sort: {
      title: 'Сортирай',
      default: 'По подразбиране',
      latest: 'Най-нови купони',
      expiring: 'Скоро изтичащи купони',
    },
    banner: {
      payback: {
        title: 'PAYBACK',
        'token-expired': 'За да продължите да виждате и активирате PAYBACK купони, моля, потвърдете профила си.',
        'confirm-account': 'Потвърди профила',
      },
    },
  },
  'coupon-details': {
    'your-coupon': 'Вашият купон',
    activate: 'Активирай',
    'products-for-coupon': 'Продукти за купона',
    accessibility: { 'products-for-coupon-info-text': 'Отваря страница с всички продукти, за които важи този купон.' },
    'payback-banner': {
      title: 'Още повече точки с PAYBACK',
      'open-payback-app': 'Отвори приложението PAYBACK',
      'open-payback-app-alert': {
        title: 'Отвори приложението PAYBACK',
        message: 'Ще Ви пренасочим към приложението PAYBACK.',
      },
    },
    'coupon-not-found': 'Купонът не можа да се зареди. Моля, опитайте отново по-късно.',
  },
  'coupon-badge': { coupon: 'Купон' },
  'product-details-page': {
    'slider-headline': 'Купони за продукта',
    explanationLayer: {
      'new': 'НОВО',
      'explanation-headline-1': 'Купон върху снимката на продукта',
      'explanation-description-1':
        'Вече виждате направо при продукта дали имате купон за него. Докоснете етикета, за да преминете към активиране.',
      'explanation-headline-2': 'Активиране направо при продукта',
      'explanation-description-2':
        'Вече можете да активирате подходящите купони на страницата на продукта и веднага да продължите с пазаруването.',
      'thanks-button': 'Благодаря за съвета',
      'no-interest-button': 'Не, благодаря',
      accessibility: {
        'thanks-button-info-text': 'Съобщава ни, че тези съвети са Ви полезни, и затваря прозореца с обяснението',
        'no-interest-button-info-text':
          'Съобщава ни, че тези съвети не Ви интересуват, и затваря прозореца с обяснението',
        'new-features': 'Нови функции',
        'next-tip': 'Към следващия съвет',
      },
    },
  },
  'start-page': {
    'slider-headline': 'Купони за Вас',
    accessibility: {
      'coupon-count-slider-singular': 'Имате един неактивиран купон',
      'coupon-count-slider-plural': 'Имате {{count}} неактивирани купона',
      'coupon-headline': 'Вашият купон: {{index}} от {{total}}',
    },
  },
  'details-layer': {
    qv: { activate: 'Активирай купона', 'already-activated': 'Купонът е активиран' },
    payback: {
      activate: 'Активирай купона',
      'activate-coupon': 'Активирай',
      'already-activated': 'Купонът е активиран',
      'to-payback': 'Към PAYBACK',
      'to-aurelle': 'Към aurelle',
      offer: 'Офертата',
      usefulInfo: 'Полезно е да знаете',
      considerations: 'Важно',
      'coupon-redemption-condition': 'Как работи',
      'point-booking': 'Начисляване на точки',
      validity: 'Валидност',
      combinations: 'Комбиниране с други оферти',
      furtherHints: 'Допълнителна информация',
      'notes-on-redemption': 'Указания за използване',
      'multiple-redeemable': 'Този купон може да се използва многократно.',
    },
  },
  qrCodeScan: {
    messages: {
      success: 'Купонът Ви е на път към Вас',
      successPlural: 'Купоните Ви са на път към Вас',
      requestFailed: 'Възникна грешка',
      alreadyCreated: 'За съжаление не се получи',
      journeyFailed: 'За съжаление купонът Ви не е наличен',
      pleaseLogIn: 'Моля, влезте в профила си, за да получите купона',
    },
    subMessages: {
      success: 'Сканирането е успешно. Скоро ще намерите купона в раздел „Купони“.',
      successPlural: 'Сканирането е успешно. Скоро ще намерите купоните в раздел „Купони“.',
      requestFailed: 'Моля, сканирайте QR кода отново по-късно.',
      alreadyCreated:
        'В момента не можете да получите друг купон с този QR код. Открийте още предимства в раздел „Купони“.',
      journeyFailed: 'Възможно е да не отговаряте на условията за участие или срокът на валидност да е изтекъл.',
      pleaseLogin: 'След като влезете в своя qv профил, моля, сканирайте QR кода отново.',
    },
    buttons: {
      toLogin: 'Вход',
      close: 'Затвори',
      toCouponCenter: 'Към купоните',
      scanAgain: 'Сканирай отново',
      done: 'Готово',
    },
  },
};
