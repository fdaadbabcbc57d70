export * from './charts';
export * from './claims';
export * from './detail';
export * from './detailParts';
export * from './lists';
export * from './pressedButton';
