import type { KeyValueStorage as Contract } from './KeyValueStorage.types';
import { createWebStore } from './webStore';

export const KeyValueStorage: Contract = createWebStore('localStorage', 'zelmo/');
