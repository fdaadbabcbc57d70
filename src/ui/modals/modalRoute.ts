/** What a modal screen gets of the navigation: its own key, to close itself and nothing else. */
export interface ModalRoute<Params> {
  route: { key: string; params?: Params };
}
