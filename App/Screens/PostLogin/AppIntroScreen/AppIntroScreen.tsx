import { useState } from 'react';

import { t } from 'App/I18n/i18n';
import { setAppIntroShown } from 'App/Store/AppConfig/actions';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';

import { AppIntroScreenView, type IntroPage } from './AppIntroScreenView';

const getPages = (): IntroPage[] => [
  {
    animation: 'PlaneMode',
    title: t('mobile.Learn Anytime Anywhere'),
    subtitle: t(
      'mobile.Attend online or on-site courses, complete training materials and learning plans and choose your training from the course catalog',
    ),
  },
  {
    animation: 'EnjoyInformalLearning',
    title: t('mobile.Enjoy Informal Learning'),
    subtitle: t(
      "mobile.Upload your content to channels, share knowledge with your colleagues and ask questions to your company's experts",
    ),
  },
  {
    animation: 'WellDone',
    title: t('mobile.Achieve Your Goals'),
    subtitle: t('mobile.Improve your skills and drive your productivity with online learning'),
  },
];

/** What the client is for, in three pages; shown once. */
export const AppIntroScreen = () => {
  const dispatch = useAppDispatch();
  const isLoaderVisible = useAppSelector(AppConfigReducerSelectors.isInitialLottieVisible);
  const [pages] = useState(getPages);
  return (
    <AppIntroScreenView
      pages={pages}
      isCovered={isLoaderVisible}
      // The start waits for this action and goes on.
      onPressSkipOrDone={() => dispatch(setAppIntroShown())}
    />
  );
};
