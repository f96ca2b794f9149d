/*
 * Leaves through React Native's `exitApp`, which does nothing on iOS.
 */
import { BackHandler } from 'react-native';

export const leaveApp = () => BackHandler.exitApp();
