import type { TextsByLanguage } from 'App/Mappers/Policy/answer';

const toSections = (...sections: [heading: string, html: string][]): string =>
  sections.map(([heading, html]) => `<h3>${heading}</h3>${html}`).join('');

export const policyTexts = {
  message: {
    en: 'I have read the privacy policy and agree to it',
    de: 'Ich habe die Datenschutzerklärung gelesen und stimme ihr zu',
    it: 'Ho letto e accetto l’informativa sulla privacy',
  },
  header: {
    en: '<h2>Your data at the Tidewell Academy</h2><p>What we keep about your learning, why, and for how long.</p>',
    de: '<h2>Ihre Daten in der Tidewell Academy</h2><p>Was wir über Ihr Lernen speichern, wozu und wie lange.</p>',
  },
  body: {
    en: toSections(
      [
        'What we keep',
        '<ul><li>Your name, e-mail address, site and job title</li><li>The courses you take, your progress and your results</li><li>What you post in channels and discussions</li></ul>',
      ],
      [
        'Who sees it',
        '<p>Your manager and the Learning &amp; Development team see which trainings you have completed. Answers to surveys are shown to them <b>without names</b>.</p>',
      ],
      [
        'How long we keep it',
        '<p>Records of safety trainings stay for ten years, as the law demands. Everything else is deleted twelve months after you leave Tidewell.</p>',
      ],
      [
        'Your rights',
        '<p>You can change your consents in your profile at any time. For a copy of your data, write to <a href="mailto:privacy@tidewell.example">privacy@tidewell.example</a>.</p>',
      ],
    ),
    de: toSections(
      [
        'Was wir speichern',
        '<ul><li>Name, E-Mail-Adresse, Standort und Tätigkeit</li><li>Ihre Kurse, Ihren Fortschritt und Ihre Ergebnisse</li><li>Ihre Beiträge in Kanälen und Diskussionen</li></ul>',
      ],
      [
        'Wie lange',
        '<p>Nachweise über Sicherheitsunterweisungen bleiben zehn Jahre erhalten. Alles andere löschen wir zwölf Monate nach Ihrem Ausscheiden.</p>',
      ],
      [
        'Ihre Rechte',
        '<p>Ihre Einwilligungen können Sie jederzeit im Profil ändern. Eine Kopie Ihrer Daten erhalten Sie von <a href="mailto:privacy@tidewell.example">privacy@tidewell.example</a>.</p>',
      ],
    ),
  },
};

export const subPolicies: { id: number; mandatory: boolean; message: TextsByLanguage }[] = [
  {
    id: 31,
    mandatory: true,
    message: {
      en: 'My manager may see which trainings I have completed',
      de: 'Meine Führungskraft darf sehen, welche Schulungen ich abgeschlossen habe',
    },
  },
  {
    id: 32,
    mandatory: false,
    message: {
      en: 'Send me the monthly Academy newsletter',
      de: 'Ich möchte den monatlichen Newsletter der Academy erhalten',
    },
  },
];

export const termsTexts = {
  message: { en: 'I accept the terms and conditions', de: 'Ich akzeptiere die Nutzungsbedingungen' },
  body: {
    en: toSections(
      [
        '1. Your account',
        '<p>It is yours alone. Keep your password to yourself, and take tests without help: certificates for machines and vehicles rest on them.</p>',
      ],
      [
        '2. Course material',
        '<p>Manuals, films and recipes belong to Tidewell. Download them for your own work, but do not pass them on outside the company.</p>',
      ],
      [
        '3. What you post',
        '<p>Be fair to colleagues, and name no customers. We may remove posts that break these rules; ask <a href="mailto:academy@tidewell.example">academy@tidewell.example</a> when in doubt.</p>',
      ],
    ),
    de: toSections(
      [
        '1. Ihr Konto',
        '<p>Es gehört Ihnen allein. Behalten Sie Ihr Passwort für sich und lösen Sie Tests ohne Hilfe.</p>',
      ],
      ['2. Kursmaterial', '<p>Handbücher, Filme und Rezepte gehören Tidewell und bleiben im Unternehmen.</p>'],
      ['3. Ihre Beiträge', '<p>Bleiben Sie fair und nennen Sie keine Kunden.</p>'],
    ),
  },
};
