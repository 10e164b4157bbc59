import { useState } from 'react';

import { RadioButton } from 'App/Components/Inputs/RadioButton';
import { TextInput } from 'App/Components/Inputs/TextInput';
import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog/context';
import { ModalDialogProvider } from 'App/Components/Overlays/ModalDialog/ModalDialogProvider';
import { Snackbar } from 'App/Components/Overlays/Snackbar/Snackbar';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { Modal } from 'App/Skeleton/Modal/Modal';
import type { SnackbarData } from 'App/Utils/Overlays/Overlays.types';

import { OpenButton } from '../demo/OpenButton';
import { AWARD, getLandscape } from '../demo/pictures';
import { doNothing, onPress } from '../demo/presses';
import { PLACEHOLDER_PARAGRAPH } from '../demo/texts';
import { CenteredView } from '../demo/views';
import { GalleryStyles } from '../GalleryStyles';
import type { StoryGroup } from '../runtime/story';

const SnackbarComponent = (snackbar: SnackbarData) => {
  const [visible, setVisible] = useState(false);
  return (
    <CenteredView>
      <OpenButton onPress={() => setVisible(true)} />
      <Snackbar {...snackbar} visible={visible} onClose={() => setVisible(false)} />
    </CenteredView>
  );
};

export const snackbar: StoryGroup = {
  name: 'Snackbar',
  stories: [
    {
      name: 'Basic',
      draw: ({ select, text, revision }) => (
        <SnackbarComponent
          key={revision}
          mode={select('Mode', ['EVENT', 'ERROR'], 'EVENT')}
          actionType={select('Action Type', ['TEXT', 'CLOSE', 'NONE'], 'TEXT')}
          duration={select('Duration', ['SHORT', 'LONG'], 'SHORT')}
          label={text('Label', 'Test label')}
          actionLabel={text('Action Label', 'Done')}
        />
      ),
    },
  ],
};

interface FeatureProps {
  horizontal: boolean;
  title: string;
  subtitle: string;
  badge: string;
  imageUri: string;
}

const FeatureDialogcomponent = ({ horizontal, title, subtitle, badge, imageUri }: FeatureProps) => {
  const [open, setOpen] = useState(false);
  const toggle = () => setOpen(!open);
  if (!open) {
    return (
      <CenteredView>
        <OpenButton onPress={toggle} />
      </CenteredView>
    );
  }
  const toPage = (prefix: string) => ({
    titleText: `${prefix} ${title}`,
    descriptionText: `${prefix} ${subtitle}`,
    badgeText: `${prefix} ${badge}`,
    imageUri,
  });
  return (
    <CenteredView>
      <Modal
        horizontalButtons={horizontal}
        content={[
          {
            ...toPage('First'),
            buttons: [
              { text: 'BUTTON 1', type: 'raised', action: doNothing },
              { text: 'BUTTON 2', type: 'outlined', action: doNothing },
            ],
          },
          {
            ...toPage('Second'),
            buttons: [
              { text: 'button 3', type: 'flat', action: doNothing },
              { text: 'Button 4', type: 'raised', action: doNothing },
            ],
          },
          {
            ...toPage('Third'),
            buttons: [
              { text: 'BUTTON 5', type: 'outlined', action: doNothing },
              { text: 'CLOSE BUTTON', type: 'raised', action: toggle },
            ],
          },
        ]}
      />
    </CenteredView>
  );
};

const ModalDialogComponent = ({ left, right, title }: { left: string; right: string; title: string }) => {
  const { showModalDialog, hideModalDialog } = useModalDialogContext();
  const onCloseModalDialogComponent = () => hideModalDialog();
  const onPressModalDialogComponent = () =>
    showModalDialog({
      type: 'default',
      title,
      dismissable: true,
      onClose: onCloseModalDialogComponent,
      buttons: [
        { text: left, theme: 'primary', type: 'text', action: onCloseModalDialogComponent },
        { text: right, theme: 'primary', type: 'text', action: doNothing },
      ],
      content: (
        <>
          <TextInput
            testID="Sample input text"
            label="Write your input here :D"
            text="Testo di prova non modificabile"
          />
          <TypographyText typography="title_04" style={GalleryStyles.verticalMargin}>
            This is a title for the options
          </TypographyText>
          <RadioButton.Group value="true" onValueChange={onPress}>
            <RadioButton value="value-01" label={PLACEHOLDER_PARAGRAPH} description="Description" />
            <RadioButton value="value-05" disabled label="Label [05]" description="Always disabled" />
          </RadioButton.Group>
        </>
      ),
    });
  return <OpenButton onPress={onPressModalDialogComponent} />;
};

interface AwardProps {
  title: string;
  description: string;
  points: number;
  timestamp: string;
}

const GamificationModalDialogComponent = (award: AwardProps) => {
  const { showModalDialog, hideModalDialog } = useModalDialogContext();
  const onPressModalDialogComponent = () =>
    showModalDialog({
      ...award,
      type: 'gamification',
      imageSource: { uri: AWARD },
      dismissable: false,
      onClose: () => hideModalDialog(),
      button: { text: 'Share Badge', action: doNothing, disabled: false },
    });
  return <OpenButton onPress={onPressModalDialogComponent} />;
};

export const dialogs: StoryGroup = {
  name: 'Dialog',
  stories: [
    {
      name: 'Feature',
      draw: ({ boolean, text }) => (
        <FeatureDialogcomponent
          horizontal={boolean('horizontal', true)}
          title={text('title', 'Discover a whole new way of learning!')}
          subtitle={text('subtitle', 'Write here something in order to describe better the feature! Whoooo')}
          badge={text('badge', '')}
          imageUri={text('image url', getLandscape(2))}
        />
      ),
    },
    {
      name: 'Simple',
      draw: ({ text }) => (
        <ModalDialogProvider>
          <CenteredView>
            <ModalDialogComponent
              left={text('Left button text', 'Left')}
              right={text('Right button text', 'Right')}
              title={text('Title text', 'Title')}
            />
          </CenteredView>
        </ModalDialogProvider>
      ),
    },
    {
      name: 'Gamification',
      draw: ({ text, number }) => (
        <ModalDialogProvider>
          <CenteredView>
            <GamificationModalDialogComponent
              title={text('title', 'title')}
              description={text('description', 'description')}
              points={number('points', 42)}
              timestamp={text('timestamp', 'Awarded yesterday')}
            />
          </CenteredView>
        </ModalDialogProvider>
      ),
    },
  ],
};
