import { useState } from 'react';
import { ScrollView } from 'react-native';

import { Dialog } from 'App/Components/Overlays/ModalDialog/Dialog';
import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { ProfileLayout } from 'App/Pages/Layouts/ProfileLayout';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

import { useDeletionRequest } from '../shared/useDeletionRequest';
import { useAvatarChange } from './useAvatarChange';
import { useProfileRows } from './useProfileRows';

export const MyProfileScreen = ({ navigation }: ScreenProps<typeof Screen.MY_PROFILE>) => {
  const user = useAppSelector(SessionReducerSelectors.getLoggedUser);
  const [isAskingDeletion, setIsAskingDeletion] = useState(false);
  const closeQuestion = () => setIsAskingDeletion(false);
  const deletion = useDeletionRequest(closeQuestion);
  const avatar = useAvatarChange();
  const rows = useProfileRows({
    navigation,
    deletionSentOn: deletion.sentOn,
    onAskDeletion: () => setIsAskingDeletion(true),
  });

  return (
    <Skeleton
      type="Navigation"
      title={t('menu_course._PROFILE')}
      homeIcon="close"
      onHomePress={navigation.goBack}
      enableShadow={false}
      backgroundColor={ColorsHelper.get('color_layout_surface')}
      offlineBannerType="Interactable"
    >
      {user && (
        <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
          <ProfileLayout
            testIDPrefix="page_"
            viewModel={{
              firstname: user.firstname,
              lastname: user.lastname,
              email: user.email,
              avatarURI: user.avatar?.remote,
              ...avatar,
              ...rows,
            }}
          />
        </ScrollView>
      )}
      {isAskingDeletion && (
        <Dialog
          title={t('standard.Delete Account')}
          content={t(
            'mobile.Your account deletion request will be sent to your platform Administrator, Do you want to proceed?',
          )}
          onClose={closeQuestion}
          buttons={[
            { text: t('standard.Cancel'), theme: 'secondary', action: closeQuestion },
            { text: t('app5813.Delete'), theme: 'alert', loading: deletion.isSending, action: deletion.send },
          ]}
        />
      )}
    </Skeleton>
  );
};
