export * from './formScreens';
