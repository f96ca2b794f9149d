/*
 * Mounts an app with one screen and one line of text, as a baseline to set the real app's cost
 * against.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { AppRegistry, Text } from 'react-native';

const Stack = createNativeStackNavigator();

/** What any app of this kind costs before it does anything. */
function EmptyApp() {
  return (
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Empty" component={EmptyPage} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

/**
 * `EmptyApp` may name this earlier, since it first runs at `runApplication`.
 */
const EmptyPage = () => <Text>空白页</Text>;

AppRegistry.registerComponent('Empty', () => EmptyApp);
AppRegistry.runApplication('Empty', { rootTag: document.getElementById('root') });
