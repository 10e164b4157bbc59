import { View } from 'react-native';

import { FontIcon } from 'App/Components/Media/FontIcon';
import { RemoteImage } from 'App/Components/Media/RemoteImage';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { Icons, glyphNames } from 'App/Theme/Icons';

import appIcon from '../../../Assets/native/icon.png';
import { GalleryStyles, getGalleryStyles } from '../GalleryStyles';
import type { StoryGroup } from '../runtime/story';

export const titlePage: StoryGroup = {
  name: 'VARNEX',
  stories: [
    {
      name: 'UI KIT',
      draw: () => (
        <View style={getGalleryStyles().center}>
          <RemoteImage source={{ fallback: appIcon }} style={GalleryStyles.imageDimensions} />
          <View style={GalleryStyles.height16} />
          <TypographyText typography="title_01">VARNEX UI KIT</TypographyText>
        </View>
      ),
    },
  ],
};

export const icons: StoryGroup = {
  name: 'Icons',
  stories: [
    {
      name: 'ALL',
      draw: () => (
        <View style={GalleryStyles.iconWrapper}>
          {glyphNames.map((name) => (
            <View key={name}>
              <View style={GalleryStyles.flexRowDirection}>
                <FontIcon name={Icons.get(name)} size={24} />
                <View style={GalleryStyles.width16} />
                <TypographyText typography="title_04">{name}</TypographyText>
              </View>
              <View style={GalleryStyles.height16} />
            </View>
          ))}
        </View>
      ),
    },
  ],
};
