import { View } from 'react-native';

import { Uploader, UploaderField } from 'App/Components/Inputs/Uploader';
import { AVATAR_STYLES, Avatar } from 'App/Components/Media/Avatar';
import { ContentImage } from 'App/Components/Media/ContentImage';
import { getKeys } from 'App/Utils/Basics/records';

import { PEOPLE } from '../demo/pictures';
import { toGlyph } from '../demo/texts';
import { useSimulatedUpload } from '../demo/useSimulatedUpload';
import { CenteredView, StretchedView } from '../demo/views';
import { GalleryStyles } from '../GalleryStyles';
import type { StoryGroup } from '../runtime/story';

const UploaderComponent = ({ disabled }: { disabled: boolean }) => (
  <CenteredView>
    <Uploader disabled={disabled} {...useSimulatedUpload()} />
  </CenteredView>
);

interface FieldProps {
  disabled: boolean;
  required: boolean;
  title: string;
  subtitle: string;
  errorMessage: string;
}

const UploaderFieldComponent = (field: FieldProps) => (
  <CenteredView>
    <UploaderField {...field} {...useSimulatedUpload()} />
  </CenteredView>
);

export const uploader: StoryGroup = {
  name: 'Uploader',
  stories: [
    {
      name: 'Basic',
      draw: ({ boolean, revision }) => <UploaderComponent key={revision} disabled={boolean('Disabled', false)} />,
    },
    {
      name: 'Form field',
      draw: ({ boolean, text, revision }) => (
        <UploaderFieldComponent
          key={revision}
          disabled={boolean('Disabled', false)}
          required={boolean('Required', true)}
          title={text('Uploader title', 'Upload resume')}
          subtitle={text('Uploader subtitle', 'Upload something here')}
          errorMessage={text('Uploader error message', '')}
        />
      ),
    },
  ],
};

export const avatar: StoryGroup = {
  name: 'Avatar',
  stories: [
    {
      name: 'Basic',
      draw: ({ select, text, boolean }) => (
        <CenteredView>
          <Avatar
            size={select('Size', getKeys(AVATAR_STYLES), 'xs')}
            firstname={text('First Name', 'Mara')}
            lastname={text('Second Name', 'Lindqvist')}
            source={{ uri: select('Image URI', { Image: PEOPLE, 'No Image': '' }, '') }}
            icon={toGlyph(select('Icon', { Icon: 'account', 'No Icon': '' }, ''))}
            hasName={boolean('With Name', true)}
            isDark={boolean('Dark', true)}
            rounded={boolean('Is rounded', true)}
          />
        </CenteredView>
      ),
    },
  ],
};

export const contentImage: StoryGroup = {
  name: 'Content image',
  stories: [
    {
      name: 'Basic',
      draw: ({ text }) => (
        <StretchedView>
          <View style={GalleryStyles.picture}>
            <ContentImage testID="acc-content-image" uri={text('Image URI', PEOPLE)} />
          </View>
        </StretchedView>
      ),
    },
  ],
};
