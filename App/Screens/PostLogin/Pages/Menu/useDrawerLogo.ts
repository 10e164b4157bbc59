import { useEffect, useState } from 'react';

import { ImageColors } from 'App/Platform/ImageColors';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { FIREBASE_BG_HEADER_COLOR } from 'App/Utils/Constants/pages';

const isDarkPicture = async (url: string) =>
  ColorsHelper.readableOn(await ImageColors.getAverageColor(url)) === ColorsHelper.readableOn('#000000');

/** The platform's logo, once it is known which ground it reads on. */
export const useDrawerLogo = () => {
  const url = useAppSelector(
    (state) => AppConfigReducerSelectors.getBootstrap(state)?.brandingElements.signin.logo?.remote,
  );
  const ground = useAppSelector(AppConfigReducerSelectors.getHeaderBackgroundColor);
  const [logo, setLogo] = useState({ logoUrl: '', isLogoDark: false });

  useEffect(() => {
    let isCurrent = true;
    const show = (isLogoDark: boolean) => isCurrent && setLogo({ logoUrl: url ?? '', isLogoDark });
    if (!url || ground !== FIREBASE_BG_HEADER_COLOR.AUTO) show(ground === FIREBASE_BG_HEADER_COLOR.LIGHT);
    else isDarkPicture(url).then(show, () => show(false));
    return () => {
      isCurrent = false;
    };
  }, [url, ground]);
  return logo;
};
