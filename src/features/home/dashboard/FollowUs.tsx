import {StyleSheet, Text, View} from 'react-native';

import facebook from '@/Assets/Images/social-media/facebook.png';
import instagram from '@/Assets/Images/social-media/instagram.png';
import linkedin from '@/Assets/Images/social-media/linkedin.png';
import youtube from '@/Assets/Images/social-media/youtube.png';
import {useAppSelector} from '@/Store/hooks';
import {texts} from '@/styling/texts';

import {LinkButtons} from '../header/LinkButtons';

/** The school's pages elsewhere. */
export const FollowUs = () => {
  const pages = useAppSelector(state => state.dashboard.socialConnect);
  const networks = [
    {name: 'Facebook', source: facebook, address: pages?.fb_url},
    {name: 'LinkedIn', source: linkedin, address: undefined},
    {name: 'YouTube', source: youtube, address: pages?.youtube_url},
    {name: 'Instagram', source: instagram, address: pages?.insta_url},
  ];
  return (
    <View style={styles.row}>
      <Text style={texts.value}>Follow Us:</Text>
      <LinkButtons links={networks} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    paddingTop: 18,
    paddingBottom: 30,
  },
});
