export const fileName = (name: string) => name.replace(/[^\p{L}\d]+/gu, '-');
