import type { Localized, RawWidget, RawWidgetSettings } from 'App/Mappers/Pages/answer';

import type { Platform } from '../data';
import { mediaFiles } from '../media/library';

/** English, German, Italian. */
const inLanguages = (en: string, de: string, it: string): Localized => ({ en, de, it });

type Settings = Omit<RawWidgetSettings, 'translationsLocalizableFields'>;
type Texts = RawWidgetSettings['translationsLocalizableFields'];

let lastId = 0;

const widget = (type: string, title: Localized, settings: Settings = {}, texts: Texts = {}): RawWidget => ({
  id: ++lastId,
  type,
  settings: { ...settings, translationsLocalizableFields: { title, ...texts } },
  visible_on_mobile: true,
});

const courseList = {
  showSearch: true,
  showSortBy: true,
  showFilters: true,
  assignToAll: true,
  lpFiltering: 'all',
  coursesStatus: 'all',
};
const channelList = { showFiltersSelector: true, showSearchBar: true, showSortBy: true, defaultSortBy: 'idDesc' };

/** The widget's settings for kinds of task: all of them ticked, in this order. */
const ticked = (...names: string[]) => names.map((name, index) => ({ name, position: index + 1, checked: true }));

/** What more than learning waits for those who run the platform. */
const deskWork = {
  admin: ticked('pending_enrollment_approvals', 'overdue_courses', 'pending_users'),
  expert: ticked('questions_to_answer', 'review_assets'),
  instructor: ticked('assignments_to_evaluate', 'upcoming_ilt_webinars'),
  superadmin: ticked('ecommerce_transactions'),
};

const boxTexts = { showButton: true, showContentTitle: true, showContentSubtitle: true };

/** Greets on the company's own green, and leads somewhere. */
const brandBox = (destinationUrl: string, minHeightPx: number, texts: Texts) =>
  widget(
    'customcontentbox',
    inLanguages('', '', ''),
    {
      ...boxTexts,
      backgroundType: 'color',
      backgroundColor: '#1F6F5C',
      titleAndSubtitleColor: '#FFFFFF',
      buttonTextColor: '#1F6F5C',
      buttonBackgroundColor: '#FFFFFF',
      destinationUrl,
      openInANewTabWindow: false,
      minHeightPx: String(minHeightPx),
      contentVerticalAlignment: 'middle',
      contentHorizontalAlignment: 'left',
    },
    texts,
  );

export const homeWidgets = (): RawWidget[] => [
  brandBox('/learn/course/32', 160, {
    contentTitle: inLanguages('Good to see you', 'Sch&ouml;n, dass du da bist', 'Che bello rivederti'),
    contentSubtitle: inLanguages(
      'The new machines are here. Meet them live.',
      'Die neuen Maschinen sind da. Lerne sie live kennen.',
      'Sono arrivate le nuove macchine. Scoprile dal vivo.',
    ),
    text: inLanguages('Save my seat', 'Platz sichern', 'Prenota il posto'),
  }),
  widget('tasklist', inLanguages('What is next', 'Was ansteht', 'Cosa fare ora'), {
    learner: ticked('upcoming_deadline', 'upcoming_ilt_webinars', 'assignments_to_check', 'checklist_requiring_action'),
    ...deskWork,
  }),
  widget(
    'coursesandlearningplans',
    inLanguages('My learning', 'Meine Weiterbildungen und Lernpläne', 'La mia formazione'),
    {
      ...courseList,
      displayMode: 'card',
      defaultSortBy: 'enrolled_date_desc',
    },
  ),
  widget('mycalendar', inLanguages('This week', 'Diese Woche', 'Questa settimana'), {
    showSearch: true,
    showFilters: true,
    mycalendarToDisplay: 'week',
  }),
  widget('channels', inLanguages('Channels you follow', 'Abonnierte Kanäle', 'Canali che segui'), {
    channelsToDisplay: 'followed',
    displayMode: 'stream',
  }),
  {
    ...widget('tasklist', inLanguages('Left over from last year', 'Rest vom letzten Jahr', 'Dall’anno scorso')),
    visible_on_mobile: false,
  },
  widget('catalog', inLanguages('New in the catalogue', 'Neu im Katalog', 'Novità nel catalogo'), {
    catalogsToDisplay: 'custom',
    catalogs: [4],
    displayModeMultiCatalog: 'stream',
    showSortByCatalogs: true,
    price: '0',
  }),
];

export const firstWeeksWidgets = ({ foreignAddress }: Platform): RawWidget[] => [
  brandBox('/learn/mycourses', 220, {
    contentTitle: inLanguages('Welcome aboard', 'Herzlich willkommen an Bord', 'Benvenuti a bordo'),
    contentSubtitle: inLanguages(
      'Your first four weeks at Tidewell',
      'Die ersten vier Wochen bei Tidewell',
      'Le prime quattro settimane',
    ),
    text: inLanguages('Show me my courses', 'Meine Kurse ansehen', 'Mostra i miei corsi'),
  }),
  widget('video-embed', inLanguages('A day at the roastery', 'Ein Tag in der Rösterei', 'Un giorno in torrefazione'), {
    url: ' https://vimeo.com/76979871 ',
  }),
  widget(
    'htmlwysiwyg',
    inLanguages('Good to know', 'Gut zu wissen', 'Buono a sapersi'),
    {},
    {
      htmlContent: inLanguages(
        '<p>Ask your mentor for the <strong>locker key</strong> on day one. Everything else stands in <a href="/learn/mycourses">your courses</a>.</p><ul><li>The espresso bar on the second floor is open from 7 to 17.</li><li>Your team lead books a first talk in week one.</li><li>Stuck? <a href="/share/list/coach">Ask a colleague</a>.</li></ul>',
        '<p>Am ersten Tag gibt es bei der Mentorin den <strong>Spindschlüssel</strong>. Alles Weitere steht in den <a href="/learn/mycourses">Kursen</a>.</p><ul><li>Die Espressobar im zweiten Stock ist von 7 bis 17 Uhr geöffnet.</li><li>Die Teamleitung lädt in der ersten Woche zum Gespräch.</li><li>Noch Fragen? <a href="/share/list/coach">Die Kollegen helfen</a>.</li></ul>',
        '<p>Il primo giorno chiedi al mentore la <strong>chiave dell’armadietto</strong>. Il resto si trova nei <a href="/learn/mycourses">corsi</a>.</p><ul><li>Il bar al secondo piano è aperto dalle 7 alle 17.</li><li>Il tuo responsabile fissa un colloquio nella prima settimana.</li><li>Dubbi? <a href="/share/list/coach">Chiedi a un collega</a>.</li></ul>',
      ),
    },
  ),
  widget(
    'image',
    inLanguages('The house', 'Das Haus', 'La sede'),
    {
      image: mediaFiles.pictures.showroom,
      showContentTitle: true,
      contentHorizontalAlignment: 'left',
      destinationUrl: `${foreignAddress}/intranet/news`,
    },
    { contentTitle: inLanguages('Visit Hamburg', 'Besuch in Hamburg', 'Visita Amburgo') },
  ),
  widget(
    'customcontentbox',
    inLanguages('Your first course', 'Der erste Kurs', 'Il tuo primo corso'),
    {
      ...boxTexts,
      backgroundType: 'image',
      backgroundImage: mediaFiles.pictures.beans,
      buttonTextColor: '#FFFFFF',
      buttonBackgroundColor: '#1F6F5C',
      destinationUrl: '/learn/course/12',
      minHeightPx: '240',
      contentVerticalAlignment: 'topAndBotton',
      contentHorizontalAlignment: 'center',
    },
    {
      contentTitle: inLanguages('From bean to cup', 'Von der Bohne zur Tasse', 'Dal chicco alla tazzina'),
      contentSubtitle: inLanguages('What everybody here knows', 'Was hier alle wissen', 'Quello che qui sanno tutti'),
      text: inLanguages('Start now', 'Jetzt beginnen', 'Inizia ora'),
    },
  ),
  widget(
    'otj',
    inLanguages('Checklists of your first weeks', 'Checklisten der ersten Wochen', 'Checklist delle prime settimane'),
  ),
  widget('mycalendar', inLanguages('What comes next', 'Was ansteht', 'I prossimi appuntamenti'), {
    mycalendarToDisplay: 'agenda',
  }),
];

export const calendarWidgets = (): RawWidget[] => [
  widget('mycalendar', inLanguages('', '', ''), { mycalendarToDisplay: 'month' }),
];

export const communityWidgets = (): RawWidget[] => [
  widget('activitiesstream', inLanguages('', '', ''), {
    allowComments: true,
    allowAskTheExpertButton: true,
    showCourseAndLPActivity: true,
  }),
];

const OMARS_CHANNEL = '/share/personalChannel/7d3f1c52-6b0e-4a9d-8e21-000000000110';

export const serviceDeskWidgets = (): RawWidget[] => [
  widget(
    'htmlwysiwyg',
    inLanguages('', '', ''),
    {},
    {
      htmlContent: inLanguages(
        `<p>Stuck at a customer’s? The workshop’s films are in <a href="${OMARS_CHANNEL}">Omar’s channel</a>.</p>`,
        `<p>Beim Kunden ratlos? Die Filme der Werkstatt stehen in <a href="${OMARS_CHANNEL}">Omars Kanal</a>.</p>`,
        `<p>Un dubbio dal cliente? I video dell’officina sono nel <a href="${OMARS_CHANNEL}">canale di Omar</a>.</p>`,
      ),
    },
  ),
  widget('channels', inLanguages('Before you drive off', 'Vor der Abfahrt', 'Prima di partire'), {
    ...channelList,
    channelsToDisplay: 'custom',
    customChannelIds: [16, 17, 18, 20, 26, 27],
    displayMode: 'stream',
  }),
  widget('channels', inLanguages('This month: coffee craft', 'Diesen Monat: Kaffeekunst', 'Questo mese: il caffè'), {
    channelsToDisplay: 'custom',
    customChannelIds: [2],
    displayMode: 'card',
  }),
  widget('questionsandanswers', inLanguages('Ask the workshop', 'Frag die Werkstatt', 'Chiedi all’officina'), {
    selectedChannels: 1,
  }),
  widget('channels', inLanguages('What you have shared', 'Was du geteilt hast', 'Cosa hai condiviso'), {
    channelsToDisplay: 'my',
    displayMode: 'stream',
    defaultSortBy: 'idDesc',
  }),
];

export const inProgressWidgets = (): RawWidget[] => [
  widget('coursesandlearningplans', inLanguages('', '', ''), {
    ...courseList,
    displayMode: 'list',
    coursesStatus: 'in-progress',
    lpFiltering: 'no-lp',
  }),
];

export const aboutMeWidgets = (): RawWidget[] => [
  widget('myprofile', inLanguages('About me', '&Uuml;ber mich', 'Su di me'), {
    showUserEmail: true,
    showMyProfileLink: true,
    showUserProfilePicture: true,
    additionalFieldsToShow: [1, 2, 5],
  }),
  widget('gamification', inLanguages('Points and badges', 'Punkte und Abzeichen', 'Punti e badge'), {
    assignToAll: true,
    viewAllLink: true,
    displayItems: [
      { name: 'badges', label: 'Badges', checked: true, position: 1 },
      { name: 'leaderboards', label: 'Leaderboards', checked: true, position: 2 },
      { name: 'contests', label: 'Contests', checked: true, position: 3 },
    ],
  }),
  widget('activityoverview', inLanguages('My activity', 'Meine Aktivität', 'La mia attività'), {
    social: true,
    'course-status': true,
  }),
  widget('tasklist', inLanguages('To do', 'Zu erledigen', 'Da fare'), {
    learner: ticked('in_progress', 'not_started'),
  }),
];
