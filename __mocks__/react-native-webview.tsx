import { View, type ViewProps } from 'react-native';

/** The native view doesn't exist in tests. */
export const WebView = (props: ViewProps) => <View {...props} />;
