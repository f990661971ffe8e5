import { HeaderButtonLeft } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import type { ComponentType } from 'react';
import type { RouteParams } from '../config/navigation/routeParams';
import { t } from '../locales/t';
import { createStack } from './createStack';
import { AccessibleHeaderTitle } from './headers/AccessibleHeaderTitle';
import { useCorvaneModalHeader } from './headers/useCorvaneModalHeader';

const Stack = createStack();

type Props = {
  route: keyof RouteParams;
  screen: ComponentType;
  title: string;
  titleTestID?: string;
  backTestID?: string;
};

export function OneScreenStack({ route, screen, title, titleTestID, backTestID }: Props) {
  const header = useCorvaneModalHeader();
  const { goBack } = useNavigation();

  return (
    <Stack.Navigator
      screenOptions={{
        ...header,
        headerMode: 'float',
        title,
        headerTitle: (props) => (
          <AccessibleHeaderTitle {...props} headerTitleStyle={header.headerTitleStyle} testID={titleTestID} />
        ),
        headerLeft: ({ tintColor }) => (
          <HeaderButtonLeft
            iconColor={tintColor}
            accessibilityLabel={t('common.back')}
            {...(backTestID && { testID: backTestID })}
            onPress={() => goBack()}
          />
        ),
      }}
    >
      <Stack.Screen name={route} component={screen} />
    </Stack.Navigator>
  );
}
