import { createWebStore } from '../shared/webStore';
import type { SecureStorage as Contract } from './types';

// The browser has no place for secrets that outlives the tab and that other pages of the address cannot read.
const store = createWebStore('sessionStorage', 'zelmo-secret/');

export const SecureStorage: Contract = {
  getItem: async (name) => store.getItem(name),
  setItem: async (name, secret) => store.setItem(name, secret),
  getAllNames: async () => store.getAllKeys(),
};
