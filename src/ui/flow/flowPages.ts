/** Page of a flow; `position` is its index in the pager. */
export interface FlowPage<Name = string | number, Type = unknown> {
  name: Name;
  position: number;
  type?: Type;
  /** Progress from 0 to 1, for flows in which it doesn't follow from `position`. */
  progress?: number;
}

export interface FlowDefinition<Page extends FlowPage = FlowPage> {
  type?: Page['type'];
  /** First page; "back" on it closes the flow. */
  initialPage: Page;
  /** In the order of their positions. */
  possiblePages: readonly Page[];
}

/** Progress from 0 to 1. */
export const flowProgressSelector = (position: number, pageCount: number) => (position + 1) / pageCount;
