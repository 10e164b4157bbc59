import { Refusal } from '../answers';
import { setObjectStatus } from '../courses/progress';
import { behindCdn, cdnMedia, getSlideAddresses, withoutScheme } from '../media/library';
import { DECK_LENGTH } from '../media/slides';
import { getBookmark, type ObjectKind, setBookmark, type Visit } from './data';

interface Place {
  bookmark?: unknown;
  complete?: unknown;
}

const LONG_DECK_LENGTH = 300;

/** Notes the place, which is a whole second or the index of a page. */
const takeReport = (visit: Visit<Place>, isComplete: (bookmark: number) => boolean) => {
  const { bookmark } = visit.body.track ?? {};
  if (typeof bookmark !== 'number' || !Number.isInteger(bookmark) || bookmark < 0)
    throw new Refusal(400, 'The bookmark must be a whole number');
  setBookmark(visit, bookmark);
  setObjectStatus(visit, visit.object.id, isComplete(bookmark) ? 'completed' : 'in_progress');
};

const trackVideo = (visit: Visit<Place>) => takeReport(visit, () => visit.body.track?.complete === true);

/** Compulsory courses let nobody skip ahead in a video that they have not seen yet. */
export const video: ObjectKind<Place> = {
  launch(visit) {
    const { video: mp4, hls, captions, germanCaptions } = cdnMedia(visit.platform);
    return {
      mp4_url: withoutScheme(mp4),
      hls_url: withoutScheme(hls),
      is_seekable: !visit.course.terms.isCompulsory || visit.status === 'completed',
      bookmark: getBookmark(visit),
      subtitles: [
        { label: 'Deutsch', srclang: 'de', src: withoutScheme(germanCaptions) },
        { label: 'English', srclang: 'en', src: withoutScheme(captions), default: true },
      ],
    };
  },
  track: trackVideo,
};

export const embeddedVideo = (url: string): ObjectKind<Place> => ({
  launch: (visit) => ({ url, bookmark: getBookmark(visit) }),
  track: trackVideo,
});

/** A PDF object is a long catalogue; every other deck has the twelve sample slides. */
const countSlides = ({ object }: Visit) => (object.type === 'pdf' ? LONG_DECK_LENGTH : DECK_LENGTH);

export const deck: ObjectKind<Place> = {
  launch(visit) {
    const { platform, object } = visit;
    const count = countSlides(visit);
    const slides =
      count === DECK_LENGTH
        ? cdnMedia(platform).slides
        : getSlideAddresses(platform, object.name, count).map(behindCdn);
    return { slides: slides.map(withoutScheme), bookmark: getBookmark(visit) };
  },
  track: (visit) => takeReport(visit, (bookmark) => bookmark === countSlides(visit) - 1),
};
