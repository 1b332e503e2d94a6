import {useState} from 'react';
import {
  FlatList,
  Image,
  Platform,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';

import chosenMark from '@/Assets/Images/check-with-circle.png';
import otherMark from '@/Assets/Images/circle-gray.png';
import {ShadowCard} from '@/components/forms/ShadowCard';
import type {SchoolRecord} from '@/contract/school';
import {overHttps} from '@/lib/requestAddress';
import {sameId} from '@/lib/sameId';
import {toldApart} from '@/lib/toldApart';
import {lineColours} from '@/styling/colours';
import {screenWidth} from '@/styling/responsive';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors, FontFamily, FontSize} from '@/styling/variables';

type CardProps = {
  school: SchoolRecord;
  name?: string;
  isChosen: boolean;
  isRow?: boolean;
  onPress: () => void;
};

const Branch = ({school, name, isChosen, isRow = false, onPress}: CardProps) => (
  <Pressable
    role="radio"
    aria-checked={isChosen}
    aria-label={name}
    onPress={onPress}
    style={({pressed}) => pressed && styles.pressed}
  >
    <ShadowCard cardWithShadowBoxStyle={isRow ? styles.row : styles.card}>
      <View style={isRow ? styles.rowLogo : styles.cardLogo}>
        <Image
          source={{uri: overHttps(school.schoollogoimageuniversalurl)}}
          resizeMode="contain"
          style={styles.picture}
        />
      </View>
      <Text style={[styles.name, isRow ? styles.rowName : styles.cardName]}>{name}</Text>
      <Image source={isChosen ? chosenMark : otherMark} style={styles.mark} />
    </ShadowCard>
  </Pressable>
);

/** The next card looks in at the edge. */
const edge = 36;
const step = screenWidth - 2 * edge;
/** A browser snaps by its own styles. */
const browserSnap = (
  Platform.OS === 'web'
    ? {cards: {scrollSnapType: 'x mandatory'}, card: {scrollSnapAlign: 'center'}}
    : {}
) as {cards?: ViewStyle; card?: ViewStyle};

type Props = {
  schools: SchoolRecord[];
  selected: SchoolRecord | null;
  onSelect: (school: SchoolRecord) => void;
};

/** A few branches stand side by side, one card at a time; many stand in a list, and so do large letters. */
export const BranchPicker = ({schools, selected, onSelect}: Props) => {
  const [inView, setInView] = useState(0);
  const isLarge = useLargeLetters();
  const named = toldApart(
    schools.map(({id, school_detail}) => ({
      id,
      name: school_detail?.school_name,
      address: school_detail?.address,
    })),
    'address',
  );
  const propsOf = (school: SchoolRecord) => ({
    school,
    name: named.find(({id}) => sameId(id, school.id))?.name,
    isChosen: sameId(school.id, selected?.id),
    onPress: () => onSelect(school),
  });
  if (schools.length >= 7 || isLarge) {
    return (
      <FlatList
        data={schools}
        extraData={selected}
        keyExtractor={({id}) => String(id)}
        contentContainerStyle={styles.list}
        renderItem={({item}) => <Branch isRow {...propsOf(item)} />}
      />
    );
  }
  return (
    <View role="radiogroup" style={styles.carousel}>
      <ScrollView
        horizontal
        snapToInterval={step}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={({nativeEvent}) => setInView(Math.round(nativeEvent.contentOffset.x / step))}
        style={[styles.cards, browserSnap.cards]}
        contentContainerStyle={styles.cardRow}
      >
        {schools.map(school => (
          <View key={school.id} style={[styles.place, browserSnap.card]}>
            <Branch {...propsOf(school)} />
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {schools.map(({id}, index) => (
          <View key={id} style={[styles.dot, index === inView && styles.dotInView]} />
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  pressed: {opacity: 0.75},
  name: {fontFamily: FontFamily.pfBold, color: Colors.text},
  mark: {width: 28, height: 28},
  picture: {width: '100%', height: '100%'},

  carousel: {flex: 1, justifyContent: 'center', gap: 30},
  cards: {flexGrow: 0},
  cardRow: {paddingHorizontal: edge},
  place: {width: step, paddingHorizontal: 10, paddingTop: 60, paddingBottom: 16},
  card: {alignItems: 'center', gap: 24, paddingHorizontal: 20, paddingBottom: 28},
  cardLogo: {
    width: 104,
    height: 104,
    marginTop: -52,
    padding: 12,
    borderRadius: 16,
    backgroundColor: Colors.white,
    boxShadow: '0px 4px 16px rgba(15, 38, 65, 0.15)',
  },
  cardName: {minHeight: 75, fontSize: FontSize.large, lineHeight: 25, textAlign: 'center'},
  dots: {flexDirection: 'row', justifyContent: 'center', gap: 8},
  dot: {width: 8, height: 8, borderRadius: 4, backgroundColor: lineColours.open},
  dotInView: {width: 22, backgroundColor: Colors.primary},

  list: {padding: 20, gap: 24},
  row: {flexDirection: 'row', alignItems: 'center', gap: 14, padding: 14},
  rowLogo: {width: 48, height: 48},
  rowName: {flex: 1, fontSize: FontSize.xRegular, lineHeight: 21},
});
