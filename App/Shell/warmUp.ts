// The first script of the browser's page, with all that it imports (see metro/startScripts.js). It starts React and the
// basic views while the browser is still reading the client.
import { createRoot } from 'react-dom/client';
import { Text, View } from 'react-native';

// A module runs when one of its exports is first named. In a microtask for the reason that launch.web.ts gives.
queueMicrotask(() => [createRoot, View, Text]);
