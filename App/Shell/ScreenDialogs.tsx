import type { NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';
import { type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';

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
  // A link may make the screen show something else; whoever only returns to it brings a new record that says the same.
  const [shown, setShown] = useState(route.params);
  if (!shallowEqual(shown, route.params)) setShown(route.params);
  // oxlint-disable-next-line react/exhaustive-effect-dependencies -- a dialog speaks of what is shown
  useEffect(() => dialogs.end, [dialogs, shown]);
  return <ModalDialogContext value={dialogs}>{children}</ModalDialogContext>;
};
