import type {ComponentProps} from 'react';
import {Image, Pressable, StyleSheet, Text, View, type ImageSourcePropType} from 'react-native';

import noDownloads from '@/Assets/Images/Downloads/downloadDataNotFound.png';
import picture from '@/Assets/Images/Downloads/downloadPlaceHolder.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {ListCard} from '@/components/lists/ListCard';
import {ListBody} from '@/components/states/ListBody';
import {FoldingText} from '@/components/text/FoldingText';
import {highlightWord} from '@/components/text/highlightWord';
import type {DownloadRecord} from '@/contract/media';
import {texts} from '@/styling/texts';

export const noResources = {
  imgSource: noDownloads,
  heading: 'No Downloads',
  subheading: 'What you are looking for has not been added yet , so please check back soon',
};

export type ResourceAction = {name: string; source: ImageSourcePropType; onPress: () => void};

type CardProps = {
  resource: DownloadRecord;
  /** its words are marked */
  search?: string;
  /** the icons at the foot, each with what it does */
  actions: ResourceAction[];
  /** the rest of the card opens it, too */
  onPress?: () => void;
  hasDescription?: boolean;
};

const ResourceCard = ({resource, search, actions, onPress, hasDescription}: CardProps) => {
  const {name = '', description = '', date = ''} = resource;
  const title = <Text style={texts.name}>{highlightWord(name, search)}</Text>;
  return (
    <ListCard
      isRow
      hasButtons
      onPress={onPress}
      footer={
        <>
          <Text style={texts.small}>{highlightWord(date, search)}</Text>
          <View style={styles.actions}>
            {actions.map(action => (
              <PictureButton key={action.name} {...action} name={`${action.name} ${name}`} />
            ))}
          </View>
        </>
      }
    >
      <Image source={picture} style={styles.picture} />
      <View style={styles.texts}>
        {onPress ? (
          <Pressable role="button" onPress={onPress}>
            {title}
          </Pressable>
        ) : (
          title
        )}
        {hasDescription && description !== '' && (
          <FoldingText text={description} more="...Read more" less="Read Less" />
        )}
      </View>
    </ListCard>
  );
};

type Props = Omit<ComponentProps<typeof ListBody<DownloadRecord>>, 'renderRow' | 'empty'> &
  Pick<CardProps, 'search' | 'hasDescription'> & {
    actionsOf: (resource: DownloadRecord) => ResourceAction[];
    onOpen?: (resource: DownloadRecord) => void;
  };

/** What the school offers for download, for pupils and staff. */
export const ResourceList = ({search, hasDescription, actionsOf, onOpen, ...list}: Props) => (
  <ListBody
    sought={search}
    {...list}
    renderRow={resource => (
      <ResourceCard
        resource={resource}
        search={search}
        hasDescription={hasDescription}
        actions={actionsOf(resource)}
        onPress={onOpen && (() => onOpen(resource))}
      />
    )}
    empty={noResources}
  />
);

const styles = StyleSheet.create({
  picture: {width: 48, height: 48},
  texts: {flex: 1, gap: 4},
  actions: {flexDirection: 'row', gap: 22},
});
