/** A page of a paged flow; `position` is its place in the pager. */
export interface FlowPage<Name = string | number, Type = unknown> {
  name: Name;
  position: number;
  type?: Type;
  /** The part of the flow that is behind the customer there, where its place alone doesn't tell. */
  progress?: number;
}

export interface FlowDefinition<Page extends FlowPage = FlowPage> {
  type?: Page['type'];
  /** Where the flow begins, and where the way back ends. */
  initialPage: Page;
  /** In the pager's order. */
  possiblePages: readonly Page[];
}

/** The part of the flow that is behind the customer on this page. */
export const flowProgressSelector = (position: number, pageCount: number) => (position + 1) / pageCount;
