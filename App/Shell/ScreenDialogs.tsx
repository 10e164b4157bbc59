import type { NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';
import { type PropsWithChildren, useContext, useEffect, useState } from 'react';

import { AppDialogsContext, ModalDialogContext } from 'App/Components/Overlays/ModalDialog/context';

export interface ScreenDialogsProps extends PropsWithChildren {
  navigation: NavigationProp<ParamListBase>;
  route: RouteProp<ParamListBase>;
}

/** A dialog belongs to the screen that shows it: it never lies over another one, and is back when the screen is. */
export const ScreenDialogs = ({ navigation, route, children }: ScreenDialogsProps) => {
  const { forScreen } = useContext(AppDialogsContext);
  const [dialogs] = useState(() => forScreen(() => navigation.isFocused()));
  useEffect(() => navigation.addListener('blur', dialogs.stepAside), [dialogs, navigation]);
  useEffect(() => navigation.addListener('focus', dialogs.comeBack), [dialogs, navigation]);
  // oxlint-disable-next-line react/exhaustive-effect-dependencies -- a link may make the screen show something else
  useEffect(() => dialogs.end, [dialogs, route.params]);
  return <ModalDialogContext value={dialogs}>{children}</ModalDialogContext>;
};
