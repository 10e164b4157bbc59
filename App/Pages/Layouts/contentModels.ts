import type { WidgetInputs } from 'App/Navigation/WidgetInputs';
import { type LinkContext, NavigationHelper } from 'App/Pages/Links/NavigationHelper';
import { Locales } from 'App/Platform/Locales';

import type { BoxLayoutModel, HTMLLayoutModel } from './LayoutModels.types';

/** The settings with the address of the picture in place of its number. */
type WithPicture<Settings> = Omit<Settings, 'backgroundImage'> & { backgroundImage?: string | undefined };

interface Input<Settings> extends LinkContext {
  currentModel: Settings;
}

const MIN_BOX_HEIGHT = 48;

const getVerticalAlign = (word: string | undefined): BoxLayoutModel['verticalAlign'] =>
  word === 'middle' ? 'CENTER' : 'SPACED';

const getHorizontalAlign = (word: string | undefined): BoxLayoutModel['horizontalAlign'] => {
  if (word === 'center') return 'CENTER';
  if (word !== 'left' && word !== 'right') return 'LEFT';
  // The author means the side of the screen; LEFT is where reading begins.
  return (word === 'right') === Locales.isRightToLeft() ? 'LEFT' : 'RIGHT';
};

const follow = (context: LinkContext, destinationUrl: string, openInANewTabWindow: boolean): void =>
  void NavigationHelper.openInternalOrExternalLink({ ...context, destinationUrl, openInANewTabWindow });

export const generateBoxLayoutViewModelFromImageWidgetModel = ({
  currentModel,
  ...context
}: Input<WithPicture<WidgetInputs['image']>>): BoxLayoutModel => {
  const {
    backgroundImage,
    showTitle,
    title,
    verticalAlignment,
    horizontalAlignment,
    destinationUrl,
    openInANewTabWindow = false,
  } = currentModel;
  return {
    fitToContent: false,
    background: { imageUrl: backgroundImage },
    title: showTitle ? title : undefined,
    verticalAlign: getVerticalAlign(verticalAlignment),
    horizontalAlign: getHorizontalAlign(horizontalAlignment),
    onPress: destinationUrl ? () => follow(context, destinationUrl, openInANewTabWindow) : undefined,
  };
};

export const generateBoxLayoutViewModelFromCustomContentBoxWidgetModel = ({
  currentModel,
  ...context
}: Input<WithPicture<WidgetInputs['customcontentbox']>>): BoxLayoutModel => {
  const {
    showButton,
    text,
    buttonTextColor,
    buttonBackgroundColor,
    showTitle,
    title,
    showSubtitle,
    subtitle,
    destinationUrl,
    openInANewTabWindow = false,
  } = currentModel;
  const onPress = () => {
    if (destinationUrl) follow(context, destinationUrl, openInANewTabWindow);
  };
  return {
    fitToContent: true,
    background: { imageUrl: currentModel.backgroundImage, color: currentModel.backgroundColor },
    title: showTitle ? title : undefined,
    subTitle: showSubtitle ? subtitle : undefined,
    textColor: currentModel.titleAndSubtitleColor,
    button: showButton
      ? { text: text ?? '', textColor: buttonTextColor, color: buttonBackgroundColor, onPress }
      : undefined,
    verticalAlign: getVerticalAlign(currentModel.verticalAlignment),
    horizontalAlign: getHorizontalAlign(currentModel.horizontalAlignment),
    minHeight: currentModel.minHeight || MIN_BOX_HEIGHT,
  };
};

/** Editors leave marks of line breaks in their texts. */
const LINE_MARKS = /↵/g;

export const generateHTMLLayoutFromHTMLWidgetModel = ({
  currentModel,
  ...context
}: Input<WidgetInputs['htmlwysiwyg']>): HTMLLayoutModel => ({
  sourceHtml: currentModel.source.replace(LINE_MARKS, ''),
  height: currentModel.height,
  onPressLink: (_event, href) => {
    if (href) follow(context, href, true);
  },
});
