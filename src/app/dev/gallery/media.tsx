/*
 * Shows the file tiles, the stored file list, the media players, the web page and the HTML body
 * with fixed sample data. The file entries and player addresses are built from the configured API
 * host, so what loads depends on the server that the app points to. Two nullable states steer the
 * pop-ups: one holds the files being listed, the other the key of the player being shown. Pressing
 * a button fills a state, and the pop-up's toggle sets it back to null.
 */
import {useState} from 'react';
import {View} from 'react-native';

import {AttachmentListModal} from '@/components/files/AttachmentListModal';
import {AttachmentTile} from '@/components/files/AttachmentTile';
import {StoredFiles} from '@/components/files/StoredFiles';
import {VideoThumbnailTile} from '@/components/files/VideoThumbnailTile';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {AudioPlayerModal} from '@/components/media/AudioPlayerModal';
import type {FileRef} from '@/components/media/fileRef';
import {MediaPlayerModal} from '@/components/media/MediaPlayerModal';
import {HtmlBody} from '@/components/text/HtmlBody';
import {showMessage} from '@/platform/toast';
import {WebPage} from '@/platform/WebPage';
import {appConfig} from '@/settings';

import {awkward, letter, plain} from './mediaTexts';
import {Sample, SamplePage} from './Sample';

const at = (name: string) => `${appConfig.api.host}/files/${name}`;
/**
 * Without a content_type the key is present but undefined. JSON.stringify drops such keys, so
 * StoredFiles gets the spreadsheet entry with no type at all, while AttachmentListModal gets the
 * object itself.
 */
const stored = (filename: string, content_type?: string) => ({
  filename,
  servingUrl: at(filename),
  content_type,
});

/**
 * Serves two samples in two shapes: as JSON text for StoredFiles and as an array for the list
 * pop-up. 'Many files' spreads it three times, which gives 18 entries with repeated names; 'One
 * file' takes the first entry.
 */
const files = [
  stored('annual-day.png', 'image/png'),
  stored('notice.pdf', 'application/pdf'),
  stored('bouncing-ball.mp4', 'video/mp4'),
  stored('morning-song.wav', 'audio/wav'),
  stored('The marks of the second term with remarks.xlsx'),
  stored('gone.png', 'image/png'),
];

const subjects = ['English', 'Hindi', 'Mathematics', 'Science', 'Sanskrit', 'Computers', 'Art'];
/**
 * The fixed width of 940px makes the table broader than a phone held upright, which is what the
 * isWide sample needs. The second row has one number for each subject, the length of its name
 * times 9: 'English' has 7 letters and gives 63, 'Art' gives 27.
 */
const report = `<table border="1" cellpadding="14" style="width:940px;font:22px sans-serif">
  <tr>${subjects.map(subject => `<th>${subject}</th>`).join('')}</tr>
  <tr>${subjects.map(({length}) => `<td>${length * 9}</td>`).join('')}</tr></table>`;

/**
 * The keys do double duty as button titles and as the values of the playing state, so a new entry
 * gets its button without further code. The cast in 'No sound' lets an empty object through the
 * type check, to show the audio player without a name or url.
 */
const players = {
  Film: {Player: MediaPlayerModal, data: {name: 'Lesson', url: at('bouncing-ball.mp4')}},
  'Missing film': {Player: MediaPlayerModal, data: {name: 'Lesson', url: at('gone.mp4')}},
  'Film without https://': {
    Player: MediaPlayerModal,
    data: {url: 'youtube.com/watch?v=abcdefghijk'},
  },
  YouTube: {Player: MediaPlayerModal, data: {url: 'https://www.youtube.com/watch?v=abcdefghijk'}},
  Sound: {
    Player: AudioPlayerModal,
    data: {name: 'A song for the morning', url: at('morning-song.wav')},
  },
  'Missing sound': {Player: AudioPlayerModal, data: {name: 'Poem', url: at('gone.wav')}},
  'No sound': {Player: AudioPlayerModal, data: {} as FileRef},
};

export default function MediaPage() {
  const [listed, setListed] = useState<unknown[] | null>(null);
  // Typed by the keys of players, so that the lookup below cannot miss. Object.keys returns plain
  // strings, hence the cast where a button sets it.
  const [playing, setPlaying] = useState<keyof typeof players | null>(null);
  // The 'Film' fallback only gives the destructuring something to read while nothing plays. It is
  // not shown then, because Player is rendered only when playing is set; closing therefore
  // unmounts the player, while AttachmentListModal stays mounted and is told to hide.
  const {Player, data} = players[playing ?? 'Film'];
  return (
    <SamplePage>
      <Sample name="StoredFiles">
        <StoredFiles files={JSON.stringify(files)} />
      </Sample>
      <Sample name="AttachmentTile: removable, in a discussion">
        <View style={{flexDirection: 'row', gap: 12}}>
          <View style={{flex: 1}}>
            <AttachmentTile
              isBlockRemovable
              fileName="annual-day.png"
              bannerSource={at('annual-day.png')}
            />
          </View>
          <AttachmentTile
            isFromDiscussion
            fileName="timetable.csv"
            content_type="text/csv"
            bannerSource={at('timetable.csv')}
          />
        </View>
      </Sample>
      <Sample name="VideoThumbnailTile">
        <VideoThumbnailTile fileName="annual-day.mp4" bannerSource={at('annual-day.png')} />
      </Sample>
      <Sample name="WebPage: wide, opens outside">
        <WebPage
          address={at('report.html')}
          html={report}
          title="Report"
          isWide
          opensOutside
          onLoaded={() => showMessage('The page has loaded')}
          style={{height: 240}}
        />
      </Sample>
      <Sample name="AttachmentListModal, players">
        <View style={{gap: 10}}>
          <PrimaryButton
            buttonTitle="Many files"
            onPress={() => setListed([...files, ...files, ...files])}
          />
          <PrimaryButton buttonTitle="One file" onPress={() => setListed(files.slice(0, 1))} />
          {Object.keys(players).map(name => (
            <PrimaryButton
              key={name}
              buttonTitle={name}
              onPress={() => setPlaying(name as keyof typeof players)}
            />
          ))}
        </View>
        <AttachmentListModal
          isModalVisible={!!listed}
          toggleModal={() => setListed(null)}
          data={listed}
        />
        {playing && <Player isModalVisible toggleModal={() => setPlaying(null)} data={data} />}
      </Sample>
      <Sample name="HtmlBody">
        <HtmlBody html={letter} />
      </Sample>
      <Sample name="HtmlBody: awkward and hostile pages">
        <HtmlBody html={awkward} />
      </Sample>
      <Sample name="HtmlBody: plain text">
        <HtmlBody html={plain} size={14} />
      </Sample>
    </SamplePage>
  );
}
