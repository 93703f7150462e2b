/*
 * Walks a tagged text once from left to right and turns it into positioned blocks, each a run of
 * neighbouring characters with one look, or one picture. Compose reads the tags and hands plain
 * characters to CheckWord and AddCharacter and pictures to AddPictograph; these fill the current
 * line through x_ and block_. BreakLine closes a line: PlaceLine gives its blocks their places,
 * which can only happen once the line's full width and height are known. AlignVertically then
 * moves the whole text. Fields are not reset, so a composer serves for one Compose call.
 */
namespace moriv.vanta.ui;

public partial class TextLayout
{
    /// <summary>Reads the tags of a text and breaks it into lines: between words where the language has spaces, else between any
    /// two characters. Makes the blocks, placed within the box.</summary>
    private sealed class TextComposer(TextLayout layout, string source)
    {
        /// <summary>
        /// Masks for the two halves of an anchor: 0x21 splits into 1 for the horizontal and 0x20
        /// for the vertical.
        /// </summary>
        private const int HorizontalAnchors = 7, VerticalAnchors = 0x70;

        /// <summary>Tags that a word's width leaves out.</summary>
        private static readonly string[] SilentTags = ["<co=", "<si=", "<st=", "<po=", "<bl=", "</"];

        private readonly List<TextBlock> blocks_ = [];
        /// <summary>
        /// Tags change its size and style on the way, so it is a font apart from the layout's,
        /// which the end tags need to go back to.
        /// </summary>
        private readonly Font font_ = new();
        private readonly bool spaced_ = !Language.IsJapaneseStyleTextLayout();
        private bool wrapWords_;

        // What tags have set for the text that follows.
        private int color_ = layout.color_, borderColor_ = NoBorder, blink_;
        private int horizontal_ = layout.anchor_ & HorizontalAnchors, vertical_ = layout.anchor_ & VerticalAnchors;

        // The line being filled.
        private int lineStart_;
        /// <summary>
        /// x_ is the width filled so far. lineTop_ counts from the text's top, and after the last
        /// line it is the text's height.
        /// </summary>
        private float x_, lineTop_;
        private int lineHeight_;
        /// <summary>
        /// The block that takes the next character. Setting it to null makes that character open a
        /// new one, which is how a changed colour or font takes effect.
        /// </summary>
        private TextBlock? block_;

        public float TextWidth { get; private set; }

        public TextBlock[] Compose()
        {
            font_.Copy(layout.font_);
            lineHeight_ = font_.GetHeight();
            // A text without spaces has no place to wrap between words, so it breaks between
            // characters from the start.
            wrapWords_ = spaced_ && layout.multiLine_ && source.Contains(' ');
            bool wordStart = true;
            for (int i = 0; i < source.Length; i++)
            {
                char c = source[i];
                // A '<' with no '>' after it is drawn like any character, and so is a short tag
                // that FindTag does not know.
                if (c == '<' && source.IndexOf('>', i) is var end and >= 0)
                {
                    if (end - i > LongestTag)
                    {
                        // Only the '<' is dropped and what follows is read as text. A block is one
                        // unbroken piece of the source, so it has to end before the character left
                        // out.
                        block_ = null;
                        continue;
                    }

                    int tag = FindTag(source.AsSpan(i, end + 1 - i), out string value);
                    if (tag != NoTag)
                    {
                        block_ = null;
                        if (tag == TagPicture)
                            AddPictograph(value.Split(','));
                        else
                            Apply(tag, value);
                        // Stands on the '>', which the loop then steps over. wordStart stays as it
                        // was, so a word that begins after a tag is still checked.
                        i = end;
                        continue;
                    }
                }

                if (c == '\n')
                {
                    BreakLine();
                    // The next word stands at the line's start, where a break could gain nothing.
                    wordStart = false;
                    continue;
                }

                if (wordStart && c != ' ')
                    CheckWord(i);
                wordStart = spaced_ && c == ' ';
                AddCharacter(i);
            }

            // The last line has no BreakLine of its own. It adds its height but no line space: two
            // lines of 12 with a space of 4 make 16 + 12 = 28.
            if (lineStart_ < blocks_.Count)
            {
                PlaceLine();
                lineTop_ += lineHeight_;
            }

            AlignVertically();
            foreach (TextBlock block in blocks_)
            {
                // Cut only now, because length_ grows while characters are added.
                if (!block.isPictograph_)
                    block.text_ = source.Substring(block.start_, block.length_);
            }

            return blocks_.ToArray();
        }

        /// <summary>
        /// Tags do not nest: an end tag goes back to the layout's own value, not to that of an
        /// outer tag.
        /// </summary>
        private void Apply(int tag, string value)
        {
            switch (tag)
            {
                case TagColor: color_ = ReadColor(value); break;
                case TagColorEnd: color_ = layout.color_; break;
                case TagSize: SetSize(Math.Max(ReadNumber(value), 0)); break;
                case TagSizeEnd: RestoreSize(); break;
                case TagStyle: font_.SetStyle(ReadNumber(value) is var style and > 0 and <= Font.STYLE_ITALIC ? style : 0); break;
                case TagStyleEnd: font_.SetStyle(layout.font_.GetStyle()); break;
                case TagBlink: blink_ = Math.Max(ReadNumber(value), 0); break;
                case TagBlinkEnd: blink_ = 0; break;
                case TagPosition: SetPosition(value); break;
                case TagBorder: borderColor_ = ReadColor(value); break;
                case TagBorderEnd: borderColor_ = NoBorder; break;
            }
        }

        private void SetSize(int size)
        {
            font_.SetSize(size);
            // Within a line the height only grows: 12 becomes 20 for larger text and stays 20 when
            // smaller text follows. BreakLine starts again from the current font.
            lineHeight_ = Math.Max(lineHeight_, font_.GetHeight());
        }

        private void RestoreSize()
        {
            // Setting the font back must not end a style tag that is still open, so the style is
            // put on again afterwards.
            int style = font_.GetStyle();
            font_.Set(layout.font_);
            font_.SetStyle(style);
            lineHeight_ = Math.Max(lineHeight_, font_.GetHeight());
        }

        private void SetPosition(string letters)
        {
            // The first match wins, so "rc" means right, and a direction without a letter keeps
            // its value. PlaceLine reads horizontal_ when the line ends, so the tag also moves
            // what already stands on this line; vertical_ is read once, so the last tag decides
            // for the whole text.
            if (letters.Contains('r'))
                horizontal_ = Graphics.ANCHOR_RIGHT;
            else if (letters.Contains('c'))
                horizontal_ = Graphics.ANCHOR_CENTER;
            else if (letters.Contains('l'))
                horizontal_ = Graphics.ANCHOR_LEFT;
            if (letters.Contains('b'))
                vertical_ = Graphics.ANCHOR_BOTTOM;
            else if (letters.Contains('m'))
                vertical_ = Graphics.ANCHOR_MIDDLE;
            else if (letters.Contains('t'))
                vertical_ = Graphics.ANCHOR_TOP;
            lineTop_ = 0;
        }

        /// <summary>Starts a new line before a word that does not fit the rest of this one. When not even the text's first
        /// word fits the box, words are broken from then on.</summary>
        private void CheckWord(int start)
        {
            if (!wrapWords_ || !layout.Exceeds(x_ + WordWidth(start)))
                return;
            if (start == 0)
            {
                wrapWords_ = false;
                return;
            }

            // Already at a line's start: the word stays here and AddCharacter breaks it where the
            // box ends.
            if (x_ == 0)
                return;
            // The space before the word is no part of the line: centred lines would stand off the middle.
            if (source[start - 1] == ' ' && block_ is not null)
            {
                float space = font_.Measure(" ");
                block_.width_ -= space;
                x_ -= space;
            }

            BreakLine();
        }

        private float WordWidth(int start)
        {
            // Measured in the current font, since a size tag inside the word has not been applied
            // yet.
            float width = 0;
            for (int i = start; i < source.Length && source[i] is not (' ' or '\n'); i++)
            {
                if (source[i] == '<' && IsSilentTag(i) && source.IndexOf('>', i) is var end and >= 0)
                    i = end;
                else
                    width += WidthAt(i);
            }

            return width;
        }

        private bool IsSilentTag(int at)
        {
            foreach (string tag in SilentTags)
            {
                // Near the end of the text the comparison stops at the last character and simply
                // does not match.
                if (string.CompareOrdinal(source, at, tag, 0, tag.Length) == 0)
                    return true;
            }

            return false;
        }

        private void AddCharacter(int at)
        {
            float width = WidthAt(at);
            if (width == 0)
            {
                // Marks that stand on the character before belong to its block; control characters are never drawn.
                if (source[at] < ' ')
                    block_ = null;
                else if (block_ is not null)
                    block_.length_ = at + 1 - block_.start_;
                return;
            }

            // With x_ at 0 nothing overflows, so every line takes at least one character even when
            // the box is narrower than that.
            bool overflows = x_ > 0 && layout.multiLine_ && layout.Exceeds(x_ + width);
            bool hangs = overflows && layout.format_ && source[at] is '、' or '。';
            if (overflows && !hangs)
            {
                BreakLine();
                // A space that caused the break is dropped, or the new line would begin indented.
                if (spaced_ && source[at] == ' ')
                    return;
            }

            if (block_ is null)
            {
                block_ = new TextBlock(layout, font_, color_, 0, 0, blink_) { borderColor_ = borderColor_, start_ = at };
                blocks_.Add(block_);
            }

            block_.length_ = at + 1 - block_.start_;
            // A hanging 、 or 。 is drawn past the edge but adds no width, so centring and right
            // alignment ignore it.
            if (hangs)
                return;
            block_.width_ += width;
            Advance(width);
        }

        private void AddPictograph(string[] parameters)
        {
            float width = PictographWidth(parameters);
            if (x_ > 0 && layout.multiLine_ && layout.Exceeds(x_ + width))
                BreakLine();
            var block = new TextBlock(layout, font_, color_, 0, 0, blink_) { width_ = width };
            // block_ is left alone: Compose has set it to null, so text after the picture opens
            // its own block.
            block.BecomePictograph(parameters);
            blocks_.Add(block);
            Advance(width);
        }

        private int PictographWidth(string[] parameters)
        {
            if (GetPictograph(parameters[PicKey]) is not { } picture)
                return 0;
            int frame = FrameOf(parameters, picture);
            float right, bottom;
            if (frame == Animated)
            {
                int[] rect = picture.Seb.GetBoundingRect();
                right = rect[0] + rect[2];
                bottom = rect[1] + rect[3];
            }
            else
            {
                short[] rect = picture.Seb.GetBoundingRect(frame);
                right = rect[0] + rect[2];
                bottom = rect[1] + rect[3];
            }

            picture.Transform.MapPoints(ref right, ref bottom);
            // The width runs from the origin to the right edge, nearly rounded up: x 3, margin 1
            // and right 10.2 give 3 + 1 + 11 = 15, which a font height of 24 doubles to 30.
            int width = ReadNumber(parameters, PicX, picture.X) + picture.Margin + (int)(right + 0.9f);
            return (int)(width * (font_.GetHeight() / PictographFontSize) + 0.01f);
        }

        private void Advance(float width)
        {
            x_ += width;
            TextWidth = Math.Max(TextWidth, x_);
        }

        private void BreakLine()
        {
            // Blocks are placed before lineTop_ moves on, and the height is added before it is
            // reset for the next line.
            PlaceLine();
            lineTop_ += layout.lineSpace_ + lineHeight_;
            lineHeight_ = font_.GetHeight();
            x_ = 0;
            block_ = null;
        }

        private void PlaceLine()
        {
            // Without a width the text stands around the drawing point: 40 wide, it starts at -20
            // when centred and at -40 when right-aligned.
            float room = layout.width_ == Unbounded ? 0 : layout.width_;
            float x = horizontal_ switch
            {
                Graphics.ANCHOR_CENTER => (room - x_) / 2,
                Graphics.ANCHOR_RIGHT => room - x_,
                _ => 0,
            };
            for (; lineStart_ < blocks_.Count; lineStart_++)
            {
                TextBlock block = blocks_[lineStart_];
                block.x_ = x;
                // Lower blocks are centred in the line: a height of 12 in a line of 20 stands 4
                // down.
                block.y_ = lineTop_ + (lineHeight_ - block.font_.GetHeight()) / 2;
                x += block.width_;
            }
        }

        private void AlignVertically()
        {
            float room = layout.height_ == Unbounded ? 0 : layout.height_;
            float move = vertical_ switch
            {
                Graphics.ANCHOR_MIDDLE => (room - lineTop_) / 2,
                Graphics.ANCHOR_BOTTOM => room - lineTop_,
                _ => 0,
            };
            // Text taller than its box starts at the top instead of rising above it: 28 in a box
            // of 20 would move by -8. Without a height the negative move stays, so that the text
            // ends at the point.
            if (layout.height_ != Unbounded)
                move = Math.Max(move, 0);
            foreach (TextBlock block in blocks_)
                block.y_ += move;
        }

        /// <summary>Width of the character at a place; 0 for the second half of a pair, for marks and for control
        /// characters.</summary>
        private float WidthAt(int at)
        {
            char c = source[at];
            if (c < ' ' || char.IsLowSurrogate(c))
                return 0;
            // The first half of a pair is measured together with the second, which then counts 0
            // and only lengthens the block.
            bool pair = char.IsHighSurrogate(c) && at + 1 < source.Length;
            return font_.Measure(source.AsSpan(at, pair ? 2 : 1));
        }
    }
}
