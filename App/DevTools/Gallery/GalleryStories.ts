import type { StoryGroup } from './runtime/story';
import { bottomAction, iconButtons, labelButtons } from './stories/buttons';
import { catalog, external, informal, myCourses } from './stories/cards';
import {
  blankSlate,
  expandableHtml,
  inlineNotification,
  pieChart,
  searchInput,
  toolbars,
  vectorIcons,
} from './stories/content';
import { avatar, contentImage, uploader } from './stories/files';
import { icons, titlePage } from './stories/firstPages';
import { dateTimePickerInput, formInput, passwordInputValidator } from './stories/forms';
import { inputSelect, inputText, selectionControls } from './stories/inputs';
import { badges, chips, comment, infoLabel, rating } from './stories/labels';
import { calendarAvatar, listItems } from './stories/listItems';
import { otherControls } from './stories/otherControls';
import { dialogs, snackbar } from './stories/overlays';
import { pageLayouts } from './stories/pageLayouts';

/** What the gallery lists, in this order. */
export const storyGroups: readonly StoryGroup[] = [
  titlePage,
  icons,
  badges,
  chips,
  infoLabel,
  rating,
  comment,
  listItems,
  bottomAction,
  snackbar,
  uploader,
  avatar,
  contentImage,
  dialogs,
  inputText,
  selectionControls,
  inputSelect,
  labelButtons,
  iconButtons,
  inlineNotification,
  expandableHtml,
  calendarAvatar,
  searchInput,
  blankSlate,
  dateTimePickerInput,
  myCourses,
  informal,
  external,
  catalog,
  pieChart,
  vectorIcons,
  toolbars,
  passwordInputValidator,
  formInput,
  pageLayouts,
  ...otherControls,
];
