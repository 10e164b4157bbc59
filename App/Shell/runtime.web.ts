// The browser has what the phones' twin of this file brings.
export {};
