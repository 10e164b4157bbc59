/** Phones share them between the app's requests and its web views. Those of a browser belong to whoever uses it. */
export interface Cookies {
  /** What a learner has signed in to inside a page must not be open to the next one. */
  clear: () => void;
}
