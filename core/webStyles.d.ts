import 'react-native';

declare module 'react-native' {
  interface ViewStyle {
    /** In the browser alone: a finger that moves here neither scrolls nor goes back in the history. */
    touchAction?: 'none';
  }
}
