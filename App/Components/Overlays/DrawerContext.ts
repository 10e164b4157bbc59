import { createContext, useContext } from 'react';

import type { DrawerFunctions } from 'App/Utils/Overlays/Overlays.types';

const DrawerContext = createContext<DrawerFunctions>({ toggleDrawer: () => undefined });

export const DrawerContextProvider = DrawerContext.Provider;
export const useDrawerContext = () => useContext(DrawerContext);
