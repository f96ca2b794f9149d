import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackHeaderProps,
  type NativeStackScreenProps,
} from '@react-navigation/native-stack';
import { useState } from 'react';

import { noteChange } from '@/core/input/taps';
import { colors } from '@/core/look/theme';
import {
  closeScreen,
  isInFront,
  keyInFront,
  navigationRef,
  setReuse,
  type RouteName,
} from '@/core/navigation';
import type { AnyScreenProps } from '@/core/navigation/screen';
import { NavContext, navOf } from '@/core/navigation/useNav';
import { onScreenBack } from '@/platform/backButton';
import { LoadedScreen, type Loader } from './LoadedScreen';
// Most people's first screen comes along, not after.
import './MainTabs';
import { RouteHeader } from './RouteHeader';
import { routes } from './routes/all';
import type { Route } from './routes/route';
import { ScreenBoundary } from './ScreenBoundary';

const Stack = createNativeStackNavigator();

const noParams = {};

setReuse(routes);

/** The component that the stack mounts for a route; it stays the same for the app's whole life. */
function mounted({ screen, header, noWayBack }: Route) {
  return function RouteScreen({ navigation, route }: NativeStackScreenProps<ParamListBase>) {
    // Not `goBack`, which closes whatever is in front by now.
    const back = () => closeScreen(route.key);
    const [nav] = useState(() => navOf(() => isInFront(route.key)));
    return (
      <NavContext value={nav}>
        <ScreenBoundary button="返回" afterwards={back}>
          <LoadedScreen
            loader={screen as unknown as Loader<AnyScreenProps>}
            back={!header && !noWayBack && navigation.canGoBack() ? back : undefined}
            screenProps={{
              params: route.params ?? noParams,
              routeKey: route.key,
              back,
              setParams: (fields) => navigation.setParams(fields),
            }}
          />
        </ScreenBoundary>
      </NavContext>
    );
  };
}

const declared = Object.entries(routes).map(([name, row]) => {
  const route = row as Route;
  const header = route.header as
    ((params: object) => ReturnType<NonNullable<Route['header']>>) | undefined;
  return {
    name,
    component: mounted(route),
    options: {
      gestureEnabled: !route.noWayBack,
      ...(header
        ? {
            header: ({ route: { key, params }, back }: NativeStackHeaderProps) => (
              <RouteHeader
                headerOf={header}
                params={params ?? noParams}
                routeKey={key}
                goBack={back && (() => closeScreen(key))}
              />
            ),
          }
        : { headerShown: false }),
    },
  };
});

onScreenBack(() => {
  const deeper = navigationRef.isReady() && navigationRef.canGoBack();
  if (deeper) navigationRef.goBack();
  return deeper;
});

let front: string | undefined;

/** Parameters change too, and bring nothing new under the finger. */
function noteFront() {
  if (front !== keyInFront()) noteChange();
  front = keyInFront();
}

export default function Navigator({ initialRouteName }: { initialRouteName: RouteName }) {
  return (
    <NavigationContainer
      ref={navigationRef}
      documentTitle={{ formatter: () => 'Tavimo' }}
      onReady={noteFront}
      onStateChange={noteFront}
    >
      <Stack.Navigator
        initialRouteName={initialRouteName}
        screenOptions={{
          // Else iOS 26 takes any swipe to the right for going back, also one on a carousel.
          fullScreenGestureEnabled: false,
          contentStyle: { backgroundColor: colors.route },
        }}
      >
        {declared.map((route) => (
          <Stack.Screen key={route.name} {...route} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
