import AsyncStorage from '@react-native-async-storage/async-storage';
import {NavigationContainer, useNavigation} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {configureStore, createSlice} from '@reduxjs/toolkit';
import {registerRootComponent} from 'expo';
import {Pressable, Text, TextInput, View} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider, useDispatch, useSelector} from 'react-redux';
import {persistReducer, persistStore} from 'redux-persist';
import {PersistGate} from 'redux-persist/es/integration/react';

/** The least that an app of the same base libraries can be: a stored text, its field and a list. */
const note = createSlice({
  name: 'note',
  initialState: {text: ''},
  reducers: {
    setText: (state, {payload}: {payload: string}) => {
      state.text = payload;
    },
  },
});
const store = configureStore({
  reducer: persistReducer({key: 'empty', storage: AsyncStorage}, note.reducer),
  middleware: standard => standard({serializableCheck: false}),
});
const persistor = persistStore(store);
const Stack = createNativeStackNavigator();

const Note = () => {
  const dispatch = useDispatch();
  const text = useSelector((state: {text: string}) => state.text);
  const navigation = useNavigation<{navigate: (name: string) => void}>();
  return (
    <View>
      <TextInput
        aria-label="Note"
        value={text}
        onChangeText={typed => dispatch(note.actions.setText(typed))}
      />
      <Pressable aria-label="Open" onPress={() => navigation.navigate('List')}>
        <Text>Open</Text>
      </Pressable>
    </View>
  );
};

const List = () => {
  const navigation = useNavigation();
  return (
    <View>
      <Pressable aria-label="Back" onPress={() => navigation.goBack()}>
        <Text>Back</Text>
      </Pressable>
      {Array.from({length: 10}, (_, row) => (
        <Text key={row}>{`Row ${row + 1}`}</Text>
      ))}
    </View>
  );
};

const Empty = () => (
  <Provider store={store}>
    <PersistGate persistor={persistor}>
      <SafeAreaProvider>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Note" component={Note} />
            <Stack.Screen name="List" component={List} options={{headerShown: false}} />
          </Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </PersistGate>
  </Provider>
);

registerRootComponent(Empty);
