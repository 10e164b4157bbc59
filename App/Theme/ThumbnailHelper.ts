import generic from '../Assets/placeholder.png';
import archive from '../Assets/placeholders/archive.png';
import audio from '../Assets/placeholders/audio.png';
import document from '../Assets/placeholders/document.png';
import elearning from '../Assets/placeholders/elearning.png';
import excel from '../Assets/placeholders/excel.png';
import ilt from '../Assets/placeholders/ilt.png';
import image from '../Assets/placeholders/image.png';
import learningPlan from '../Assets/placeholders/learningPlan.png';
import linkAndExternalContent from '../Assets/placeholders/linkAndExternalContent.png';
import pdf from '../Assets/placeholders/pdf.png';
import playlist from '../Assets/placeholders/playlist.png';
import ppt from '../Assets/placeholders/ppt.png';
import videos from '../Assets/placeholders/videos.png';
import youtube from '../Assets/placeholders/youtube.png';

/** By kind of content; the numbers are the platform's kinds of assets. */
const pictures = new Map([
  ['elearning', elearning],
  ['classroom', ilt],
  ['webinar', ilt],
  ['learning_plan', learningPlan],
  ['playlist', playlist],
  ['link', linkAndExternalContent],
  ['15', linkAndExternalContent],
  ['contribute_link', linkAndExternalContent],
  ['external-content', linkAndExternalContent],
  ['youtube', youtube],
  ['20', youtube],
  ['1', videos],
  ['video', videos],
  ['21', videos],
  ['vimeo', videos],
  ['22', videos],
  ['wistia', videos],
  ['ppt', ppt],
  ['4', ppt],
  ['text', document],
  ['6', document],
  ['document', document],
  ['2', document],
  ['pdf', pdf],
  ['5', pdf],
  ['images', image],
  ['7', image],
  ['excel', excel],
  ['3', excel],
  ['audio', audio],
  ['12', audio],
  ['archive', archive],
  ['13', archive],
]);

/** The picture for content that has none of its own. */
export const getPlaceholderImage = (kind?: string): number => pictures.get(kind ?? '') ?? generic;
