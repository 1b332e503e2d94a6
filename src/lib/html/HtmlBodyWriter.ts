import type {Look} from './HtmlBodyStyle';

export type Picture = {uri: string; alt: string; width?: number; height?: number; href?: string};
type Run = {text: string; look: Look} | {picture: Picture};
export type Align = 'left' | 'center' | 'right' | 'justify';

/** What a paragraph takes from the elements around it. */
export type Setting = {
  align?: Align;
  /** 1 to 6 */
  heading?: number;
  /** in steps, as lists in lists have it */
  indent: number;
  isQuote?: boolean;
};

export type TextBlock = Setting & {
  kind: 'text';
  runs: Run[];
  /** whether a space stands above it */
  isApart: boolean;
  /** the dot or number of a list's entry */
  bullet?: string;
};
export type Cell = {
  blocks: Block[];
  isHeader: boolean;
  columns: number;
  rows: number;
  paper?: string;
};
export type Block =
  | TextBlock
  | {kind: 'picture'; picture: Picture; align?: Align; indent: number; bullet?: string}
  | {kind: 'line'}
  | {kind: 'table'; rows: Cell[][]; hasLines: boolean};

/** An underlined blank is a gap to fill. */
const isSeen = (run: Run) =>
  'picture' in run || (run.look.underline ? /[^ \t\r\n]/ : /[^\s\u200b]/).test(run.text);

/** Puts words together to paragraphs: blanks run together, empty paragraphs become a space. */
export const writeBlocks = () => {
  let output: Block[] = [];
  let open: TextBlock | null = null;
  let isApart = false;
  let bullet: string | undefined;

  const paragraph = ({align, heading, indent, isQuote}: Setting) => {
    open ??= {kind: 'text', runs: [], isApart, bullet, align, heading, indent, isQuote};
    bullet = undefined;
    return open;
  };

  const lastText = () => {
    const run = open?.runs.at(-1);
    return run && 'text' in run ? run : undefined;
  };

  /**
   * How the last text ends: its last letter, and the new lines behind its last word. To look for them
   * in the text itself, at each line of a long one, would take seconds.
   */
  let letter = '';
  let newLines = 0;

  const write = (text: string, look: Look, setting: Setting) => {
    if (!text) {
      return;
    }
    const last = lastText();
    const goesOn = last?.look === look;
    if (goesOn) {
      last.text += text;
    } else {
      paragraph(setting).runs.push({text, look});
    }
    const blanks = text.slice(text.trimEnd().length);
    newLines = (goesOn && blanks === text ? newLines : 0) + blanks.split('\n').length - 1;
    letter = text.slice(-1);
  };

  const end = (leavesSpace = false) => {
    if (open) {
      const last = lastText();
      if (last) {
        last.text = last.look.underline
          ? last.text.replace(/[ \t\r\n]+$/, '')
          : last.text.trimEnd();
      }
      if (open.runs.some(isSeen)) {
        output.push(open);
        isApart = false;
      } else {
        bullet = open.bullet;
        isApart = true;
      }
      open = null;
    }
    isApart ||= leavesSpace;
  };

  return {
    words(text: string, look: Look, setting: Setting) {
      const follows = open && !(lastText() && /[ \n]/.test(letter));
      const words = text.replace(/[ \t\r\n\f]+/g, ' ');
      write(follows ? words : words.replace(/^ /, ''), look, setting);
    },
    /** Text that keeps its blanks and lines. */
    verbatim(text: string, look: Look, setting: Setting) {
      write(open ? text : text.replace(/^\r?\n/, ''), look, setting);
    },
    /** At most one empty line stands between two lines, and none where `keepsEmpty` is not set. */
    lineBreak(keepsEmpty: boolean, look: Look, setting: Setting) {
      if (!open) {
        isApart ||= keepsEmpty;
      } else if (!lastText() || newLines < (keepsEmpty ? 2 : 1)) {
        write('\n', lastText()?.look ?? look, setting);
      }
    },
    pictureInLine(picture: Picture, setting: Setting) {
      paragraph(setting).runs.push({picture});
    },
    end,
    add(blocks: Block[]) {
      end();
      const [first] = blocks;
      if (bullet && first && 'indent' in first) {
        first.bullet ??= bullet;
        bullet = undefined;
      }
      blocks.forEach(block => output.push(block));
      isApart = true;
    },
    bullet(text: string | undefined) {
      bullet = text;
    },
    /** What follows goes into another list of blocks until the returned function is called. */
    into(blocks: Block[]) {
      end();
      const outside = output;
      output = blocks;
      isApart = false;
      return () => {
        end();
        output = outside;
      };
    },
  };
};
