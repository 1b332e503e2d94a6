import {Text} from 'react-native';

import {styles} from './styles';

type Props = {title: string; value?: string | null; noOfLines?: number};

/** One line of title and value in the greys of the staff screens. */
export const TitleValueText = ({title, value, noOfLines}: Props) => (
  <Text numberOfLines={noOfLines} style={styles.SofiaProGreyText}>
    <Text style={styles.boldBlackText}>{title} </Text>
    {value || 'N/A'}
  </Text>
);
