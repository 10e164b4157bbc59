/** The names of pages and of the menu's entries: English, German, Italian. */
const names: readonly [en: string, de: string, it: string][] = [
  ['Home', 'Start', 'Home'],
  ['My courses and learning plans', 'Meine Kurse und Lernpläne', 'I miei corsi e piani formativi'],
  ['Course catalogue', 'Kurskatalog', 'Catalogo dei corsi'],
  ['All channels', 'Alle Kanäle', 'Tutti i canali'],
  ['My channel', 'Mein Kanal', 'Il mio canale'],
  ['Questions & Answers', 'Fragen und Antworten', 'Domande e risposte'],
  ['My skills', 'Meine Fähigkeiten', 'Le mie competenze'],
  ['My checklists', 'Meine Checklisten', 'Le mie checklist'],
  ['Calendar', 'Kalender', 'Calendario'],
  ['In progress', 'In Arbeit', 'In corso'],
  ['Your first weeks', 'Die ersten Wochen', 'Le prime settimane'],
  ['Community', 'Gemeinschaft', 'Community'],
  ['Service desk', 'Servicetheke', 'Assistenza'],
  ['About me', 'Über mich', 'Su di me'],
  ['Company portal', 'Firmenportal', 'Portale aziendale'],
  ['Staff shop', 'Personalshop', 'Negozio interno'],
];

/** In the language of somebody's account; a name without a translation stays English. */
export const translateName = (name: string, language: string): string =>
  names.find(([en]) => en === name)?.[['en', 'de', 'it'].indexOf(language)] ?? name;
