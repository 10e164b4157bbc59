import { View } from 'react-native';

import type { ModalDialogParams } from 'App/Utils/Overlays.types';

import { TypographyText } from '../TypographyText';

export const DialogCard = ({ params }: { params: ModalDialogParams }) => (
  <View>
    <TypographyText typography="title_03">{params.title}</TypographyText>
  </View>
);
