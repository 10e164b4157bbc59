import { randomUUID } from 'node:crypto';

import type { RawBadge, RawGamificationData, RawGamificationSummary } from 'App/Mappers/Gamification/answer';

import { accountData } from '../account/data';
import { escapeText, html, Refusal, toPlatformTime } from '../answers';
import { defineData, type Platform, type ReadData } from '../data';
import { anyone, signedIn } from '../routing';
import { addUp, type Award, type BadgeKind, getAwards } from './badges';
import { getContests } from './contests';
import { getLeaderboards } from './leaderboards';
import { getStandings } from './ranking';

const sharedBadges = defineData(() => ({
  /** By the uuid of the page that shows them. */
  pages: new Map<string, { personId: number; award: Award }>(),
}));

const getPicture = ({ id, motif }: BadgeKind, { address }: Platform) => `${address}/pictures/badges/${motif}-${id}.svg`;

const toRawBadges = (data: ReadData, personId: number, platform: Platform): RawBadge[] => {
  const awards = getAwards(data, personId);
  return [...new Set(awards.map(({ badge }) => badge))].map((badge) => {
    const own = awards.filter((award) => award.badge === badge);
    return {
      id_badge: badge.id,
      id_user: personId,
      badge_name: badge.name,
      bdage_description: badge.description,
      badge_icon: getPicture(badge, platform),
      badge_icon_original: getPicture(badge, platform),
      issued_on: toPlatformTime(own[0]?.time ?? 0),
      total_score: addUp(own),
      total_badges_count: own.length,
      is_shareable: !badge.isConfidential,
    };
  });
};

/** "20260305T140709Z" */
const toStamp = (time: number) => `${toPlatformTime(time).replace(/[-:]/g, '').replace(' ', 'T')}Z`;

export const gamificationRoutes = [
  signedIn.get('/manage/v1/gamification/summary', ({ data, person }): { data: RawGamificationSummary } => {
    const points = addUp(getAwards(data, person.id));
    return { data: { points, coins: Math.floor(points / 20) } };
  }),

  signedIn.get('/zeph/widget/v1/gamification', (call): RawGamificationData => {
    const { data, person, platform, query } = call;
    if (query.get('id_user') !== String(person.id)) throw new Refusal(403, 'These are the badges of another user');
    const standings = getStandings(data);
    return {
      badges: { items: toRawBadges(data, person.id, platform) },
      leaderboards: { items: getLeaderboards(call, standings) },
      contests: { items: getContests(call, standings) },
    };
  }),

  signedIn.put('/share/v1/gamification/assigned_badge/:id/:stamp/uuid', ({ data, person, params }) => {
    const award = getAwards(data, person.id).find(
      ({ badge, time }) => String(badge.id) === params.id && toStamp(time) === params.stamp,
    );
    if (!award) throw new Refusal(404, 'You have not earned this badge');
    if (award.badge.isConfidential) throw new Refusal(403, 'This badge is not for the public');
    const uuid = randomUUID();
    data(sharedBadges).pages.set(uuid, { personId: person.id, award });
    return { data: { uuid } };
  }),

  anyone.get('/share/v1/gamification/assigned_badge/:uuid/shared', ({ data, platform, params, url }) => {
    const page = data(sharedBadges).pages.get(params.uuid ?? '');
    const owner = data(accountData).people.find(({ id }) => id === page?.personId);
    if (!page || !owner) throw new Refusal(404, 'This page does not exist');
    const { badge, time } = page.award;
    const title = escapeText(`${owner.firstName} has earned “${badge.name}”`);
    const picture = getPicture(badge, platform);
    return html(`<!doctype html><html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<meta property="og:title" content="${title}"><meta property="og:description" content="${escapeText(badge.description)}">
<meta property="og:image" content="${picture}"><meta property="og:url" content="${escapeText(url.href)}">
<style>body{margin:0;min-height:100vh;display:grid;place-content:center;justify-items:center;text-align:center;background:#F3F7F4;color:#17231F;font:18px/1.5 system-ui,sans-serif}img{width:200px}h1{margin:24px 16px 4px;font-size:28px}p{margin:0 16px;color:#4A5A53}</style></head>
<body><img src="${picture}" alt=""><h1>${title}</h1><p>${escapeText(badge.description)}</p><p>Tidewell Academy, ${toPlatformTime(time).slice(0, 10)}</p></body></html>`);
  }),
];
