import { useState } from 'react';

import { LottieImages } from 'App/Animations/LottieImages';
import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { t } from 'App/I18n/i18n';
import { LOStatus } from 'App/Mappers/Course/statuses';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { LTI_VERSION_1P3 } from 'App/Utils/Constants/courses';

import type { CoursePlayerProps } from '../shared/CoursePlayer';
import { PlayerFrame } from '../shared/PlayerFrame';
import { PlayerFailure, PlayerNotice } from '../shared/PlayerNotice';
import { PlayerURL } from '../shared/PlayerURL';
import { useOnOpen } from '../shared/useOnOpen';
import { toLaunchPage } from './launchPage';

const Unsupported = () => (
  <PlayerNotice>
    <BlankSlate
      type="lottie"
      file={LottieImages.MobileWorkInProgress}
      autoPlay
      loop
      title={t('mobile.Training material not yet available on mobile app')}
      subtitle={t('mobile.In the meantime, you can access it from the desktop version of the platform')}
    />
  </PlayerNotice>
);

/** An outside tool, entered with the launch that the platform has signed. A launch is good for one post. */
export const PlayerLTI = ({ launchParams: launch, trackLo, reload, ...chrome }: CoursePlayerProps) => {
  const aliasDomain = useAppSelector(AppConfigReducerSelectors.getAliasDomain) ?? undefined;
  const [hasFailed, setHasFailed] = useState(false);
  useOnOpen(() => {
    if (launch?.completeOnOpen) trackLo({ status: LOStatus.COMPLETED });
  });

  const isSupported = launch?.lti_version !== LTI_VERSION_1P3;
  const drawContent = () => {
    if (!isSupported) return <Unsupported />;
    if (!launch?.originalUrl) return <PlayerFailure />;
    if (hasFailed) return <PlayerFailure onTryAgain={reload} />;
    return (
      <PlayerURL
        title={chrome.title}
        html={toLaunchPage(launch, launch.originalUrl)}
        baseUrl={aliasDomain}
        isTrusted
        onUnreachable={() => setHasFailed(true)}
      />
    );
  };
  return (
    <PlayerFrame {...chrome} toolbar="upright" ground={isSupported ? 'dark' : 'light'}>
      {drawContent()}
    </PlayerFrame>
  );
};
