import { createWebStore } from '../shared/webStore';
import type { KeyValueStorage as Contract } from './types';

export const KeyValueStorage: Contract = createWebStore('localStorage', 'zelmo/');
