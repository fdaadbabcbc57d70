interface Pager {
  setPage: (index: number) => void;
}

let pager: Pager | null = null;

/** The paged flow on screen hands over its pager, so that its summary can jump back to a page. */
export const setPagerView = (shown: Pager) => {
  pager = shown;
};

export const navigatePagerView = (index: number) => pager?.setPage(index);

export const resetPagerView = () => {
  pager = null;
};
