/*
 * Supplies the Bulgarian wording for the loyalty screens as one constant object, with no logic of
 * its own. Its shape is set by the `LoyaltyTexts` type taken from the German texts, so a key added
 * there as required must be added here before the code compiles. The compiler checks the keys but
 * not the wording, so a text left in another language or a lost placeholder goes unnoticed.
 */
import type { LoyaltyTexts } from './de-DE';

/**
 * Several sentences stand under more than one key and have to be changed together: the message for
 * a taken number is in `numberField.errorAlreadyTaken`, `error.activation.conflict` and
 * `cardnumber.notavailable`, and the texts of `reactivation` return in `tokenExpired`. The first
 * three entries of `activation.benefits` likewise repeat `benefit1` to `benefit3`. Markers such as
 * `<0>…</0>` enclose part of a sentence and must stay paired, though they may move with the word
 * order; `{{code}}` must keep its exact name. The length of ten digits is written out in the
 * texts, so it does not follow a change in the number check.
 */
export const bgBG: LoyaltyTexts = {
  app: {
    webViewTitle: 'PAYBACK',
    pointCard: {
      points: '°P',
      customerNumber: 'Клиентски номер:',
      editOnPayback: 'Управление на данните в at.payback.example',
      allTransactions: 'Всички транзакции',
      available: 'налични',
      blocked: 'очаквани',
    },
    accountbinding: {
      benefits: {
        benefit1: 'Активирайте PAYBACK купони в приложението и ги използвайте в qv',
        benefit2: 'Събирайте точки автоматично при покупка в приложението и на bg.qv.example',
        benefit3: 'Получавайте персонални препоръки за продукти',
      },
    },
    bindingPage: {
      heading: 'Свържете своя qv профил с PAYBACK',
      noPaybackCustomer: {
        headingNoPaybackCustomer: 'Все още не сте клиент на PAYBACK?',
        buttonSignUpForPayback: 'Регистрирай се онлайн',
      },
      numberField: {
        fieldLabel: 'Клиентски номер в PAYBACK',
        hintText: 'Къде да намеря клиентския си номер в PAYBACK?',
        bindingButton: 'Свържи профилите',
        errorLength: 'Клиентският номер в PAYBACK трябва да съдържа 10 цифри',
        errorInvalid: 'Клиентският номер в PAYBACK е невалиден',
        errorAlreadyTaken: 'Този клиентски номер в PAYBACK вече е свързан с друг qv профил',
        fieldPlaceholder: '10 цифри',
      },
      appSwitch: 'Автоматично чрез <0>приложението PAYBACK</0>',
    },
    loginHintView: {
      heading: 'Свържете своя qv профил с PAYBACK',
      loginButton: 'Вход',
      buttonHint: 'Влезте, за да свържете профилите си.',
    },
    cardNumberHelpView: {
      heading: 'Къде да намеря клиентския си номер в PAYBACK?',
      nativeHeading: 'Клиентски номер',
      text: 'Ще намерите клиентския си номер в PAYBACK на няколко места:',
      element1: '1. В приложението PAYBACK или на at.payback.example',
      element2: '2. В имейлите или бюлетините',
      element3: '3. На Вашата PAYBACK карта',
    },
    reactivation: {
      heading: 'Потвърждаване на профила в PAYBACK',
      hintText: 'За да продължите да използвате услугите на PAYBACK в qv, моля, потвърдете профила си',
      buttonText: 'Потвърди профила',
    },
    pointView: {
      settings: {
        heading: 'Настройки',
        services: 'Услугите на PAYBACK в qv са <0>активирани</0>',
        ewe: 'Съгласие за маркетинг',
        accepted: 'дадено',
        rejected: 'отказано',
        agreementsOnPayback: 'Управление на съгласията в at.payback.example',
      },
      contentEWE: {
        headings: { thirdParty: 'Съгласие за маркетинг', services: 'Услуги на PAYBACK' },
        agree: 'Дай съгласие',
        reject: 'Оттегли съгласието',
        cancel: 'Отказ',
        error: { heading: 'Съжаляваме...', subText: 'Съдържанието не беше намерено' },
      },
      coupons: 'Моите купони',
      couponCta: 'Към купоните',
    },
    paybackPointsHelpView: {
      nativeHeading: 'Моите PAYBACK точки',
      heading: 'Информация за точките',
      availablePoints: {
        heading: 'Налични точки',
        text: 'Основните точки се начисляват в рамките на няколко дни в зависимост от партньора. Допълнителните точки от купони и кампании не се начисляват веднага. Ще ги получите до 4 седмици след края на кампанията.',
      },
      blockedPoints: {
        heading: 'Очаквани точки',
        text: 'Точките, събрани при онлайн партньорите на PAYBACK, първо се отбелязват като очаквани. Можете да ги използвате, след като онлайн магазинът потвърди покупката, което може да отнеме до 6 седмици.',
      },
      back: 'Назад',
    },
  },
  error: {
    activation: { conflict: 'Този клиентски номер в PAYBACK вече е свързан с друг qv профил' },
    noContentError: 'Съдържанието не беше намерено',
    unspecifiedError: 'Възникна грешка. Моля, опитайте отново по-късно.',
    missingPoints: 'В момента не можем да покажем точките Ви.',
    notAvailableError: 'В момента няма връзка с PAYBACK.',
    token: { expired: 'Връзката между профилите Ви е изтекла.' },
    thirdpartyeweversion: 'Възникна грешка {{code}}. Моля, свържете се с <0>отдела за обслужване на клиенти</0>.',
  },
  loading: 'Зареждане…',
  cancel: 'Отказ',
  close: 'Затвори',
  back: 'Назад',
  yes: 'Да',
  no: 'Не',
  payback: {
    downtime: {
      headline: 'Техническа профилактика',
      text1: 'Скоро отново ще сме на разположение.',
      text2: 'Моля, опитайте отново по-късно.',
    },
  },
  accountbinding: {
    activated: { header: 'Профилите Ви са свързани', info: 'Вече събирате °точки автоматично при всяка покупка.' },
    unlinked: {
      header: 'Връзката е прекратена',
      summary: 'Профилите Ви вече не са свързани.',
      info: 'Можете да ги свържете отново по всяко време.',
    },
  },
  activation: {
    payback: 'PAYBACK',
    benefits: [
      'Активирайте PAYBACK купони в приложението и ги използвайте в qv',
      'Събирайте точки автоматично при покупка в приложението и на bg.qv.example',
      'Получавайте персонални препоръки за продукти',
      'Точките Ви са винаги под ръка',
      'Всички покупки на едно място',
      'Не пропускайте нито една кампания',
    ],
    headline: 'Свържете своя qv профил с PAYBACK',
    register: { text: 'Все още не сте клиент на PAYBACK?', linkText: 'Регистрирай се онлайн' },
    cardnumber: 'Клиентски номер в PAYBACK',
    button: 'Свържи профилите',
    text: 'Въведете своя 10-цифрен клиентски номер.',
  },
  cardnumber: {
    wronglength: 'Клиентският номер в PAYBACK трябва да съдържа 10 цифри',
    invalid: 'Клиентският номер в PAYBACK е невалиден',
    notavailable: 'Този клиентски номер в PAYBACK вече е свързан с друг qv профил',
  },
  coupons: { heading: 'Моите купони', comingsoon: 'Очаквайте скоро' },
  customer: {
    data: {
      linkText: 'Управление на данните в at.payback.example',
      cardNumber: 'Клиентски номер',
      heading: 'Моите данни',
    },
  },
  dashboard: { title: 'PAYBACK' },
  points: {
    points: '°P',
    transactionLinkText: 'Всички транзакции',
    available: 'налични',
    blocked: 'очаквани',
    heading: 'Моите PAYBACK точки',
    info: {
      title: 'Информация за точките',
      availablePoints:
        'Основните точки се начисляват в рамките на няколко дни в зависимост от партньора. Допълнителните точки от купони и кампании не се начисляват веднага. Ще ги получите до 4 седмици след края на кампанията.',
      blockedPoints:
        'Точките, събрани при онлайн партньорите на PAYBACK, първо се отбелязват като очаквани. Можете да ги използвате, след като онлайн магазинът потвърди покупката, което може да отнеме до 6 седмици.',
    },
    availablePoints: 'Налични точки',
    blockedPoints: 'Очаквани точки',
  },
  registration: { headline: 'Регистрирай се онлайн' },
  thirdPartyEwe: {
    heading: 'Съгласие за маркетинг',
    agreed: { label: 'дадено' },
    disagreed: { label: 'отказано' },
    manage: 'Управление на съгласията в at.payback.example',
    agree: 'Дай съгласие',
    layer: {
      agree: 'Дай съгласие',
      revoke: 'Оттегли съгласието',
      header: { agreed: 'Съгласието Ви е дадено', disagreed: 'Не сте дали съгласие' },
    },
    details: 'Виж подробности',
    push: {
      submit: 'Запази',
      header: 'Известия',
      text: 'Научавайте веднага за новите купони.',
      checkbox: 'Искам да получавам известия',
    },
    changed: {
      agreed: {
        header: 'Благодарим за съгласието Ви',
        info: 'Вече ще получавате персонални предложения.',
        push: { header: 'Известията са включени', info: 'Ще Ви уведомяваме за нови предложения.' },
      },
      revoked: {
        header: 'Съгласието е оттеглено',
        summary: 'Записахме оттеглянето на съгласието Ви.',
        info: 'Можете да го дадете отново по всяко време.',
      },
      revoke1: 'Искате ли да оттеглите съгласието си?',
      revoke2: 'Повече няма да получавате персонални предложения.',
    },
  },
  tokenExpired: {
    headline: 'Потвърждаване на профила в PAYBACK',
    text: 'За да продължите да използвате услугите на PAYBACK в qv, моля, потвърдете профила си',
    button: 'Потвърди профила',
  },
  unlink: {
    heading: 'Услуги на PAYBACK',
    details: 'Виж подробности',
    finalStepHeader: 'Връзката е прекратена',
    finalStepInfo1: 'Профилите Ви вече не са свързани.',
    finalStepInfo2: 'Можете да ги свържете отново по всяко време.',
    headline: 'Прекрати връзката',
    activated: 'активирани',
    firstStepHeader: 'Наистина ли искате да прекратите връзката?',
  },
};
