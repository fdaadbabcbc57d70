export * from './choices';
export * from './lists';
export * from './searches';
