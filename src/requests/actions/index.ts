export * from './account';
export * from './appointment';
export * from './privacy';
export * from './sending';
export * from './statuses';
export * from './uploads';
