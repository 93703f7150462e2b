/*
 * Draws one piece of a laid-out text at its place in the box, as text or as an inline animation.
 * Draw applies the block's offset, hands over to DrawText or DrawPictograph, and returns how much
 * of the character budget the block takes. Blink advances the blink phase and has to be called
 * apart from Draw, which only reads it. Animations run on the parent's draw_ counter, so a block
 * keeps no frame of its own.
 */
namespace moriv.vanta.ui;

public partial class TextLayout
{
    /// <summary>A run of a laid-out text with one font and colour, or one inline picture.</summary>
    public class TextBlock
    {
        private readonly TextLayout parent_;
        private string[] pictographParam_ = [];
        private int blinkCnt_;

        /// <summary>The font in force where the block begins; the block's own copy.</summary>
        internal Font font_;
        internal int color_;
        internal string text_ = "";

        /// <summary>Top left within the box.</summary>
        internal float x_, y_;
        internal float width_;

        /// <summary>Frames shown and frames hidden by turns; 0 is steady.</summary>
        internal int blink_;
        internal bool isPictograph_;

        /// <summary>The characters that it covers in the laid-out source.</summary>
        internal int start_ = -1, length_;

        /// <summary>Outline colour, -1 for none.</summary>
        internal int borderColor_ = NoBorder;

        public TextBlock(TextLayout parent, Font font, int color, float x, float y, int blink)
        {
            parent_ = parent;
            font_ = new Font();
            // Copy, unlike Set, also takes the height in use, so the block draws at the size it
            // was laid out with even if the source font changes later.
            font_.Copy(font);
            color_ = color;
            x_ = x;
            y_ = y;
            blink_ = blink;
        }

        /// <summary>Characters that the typewriter counts.</summary>
        internal int Characters => isPictograph_ ? 1 : text_.Length;

        internal float Bottom => y_ + font_.GetHeight();

        internal void BecomePictograph(string[] parameters)
        {
            isPictograph_ = true;
            pictographParam_ = parameters;
        }

        internal void Blink()
        {
            // With blink_ 3 the counter runs from 0 to 5 and starts over: 0 to 2 show the text, 3
            // to 5 hide it.
            if (blink_ > 0)
                blinkCnt_ = (blinkCnt_ + 1) % (2 * blink_);
        }

        /// <summary>Draws up to <paramref name="len"/> characters and returns how many that were. Outside the box's height
        /// (-1 for none) nothing is drawn.</summary>
        public int Draw(Graphics g, float x, float y, float boxY, float boxH, int len)
        {
            if (len <= 0)
                return 0;
            // With a local matrix the block's offset goes into the matrix and must not be added to
            // the point again. The box test needs the place without the matrix, so it gets y + y_
            // either way.
            bool local = g.CheckLocalMatrix();
            float left = x + x_, top = y + y_;
            if (local)
            {
                g.PushMatrix(Matrix.TranslateTemporary(x_, y_));
                left = x;
                top = y;
            }

            // Only text blinks. Steady text needs the test for 0, as a counter of 0 is not below a
            // blink_ of 0.
            if (isPictograph_)
                DrawPictograph(g, left, top, y + y_, boxY, boxH);
            else if (blinkCnt_ < blink_ || blink_ == 0)
                DrawText(g, left, top, y + y_, boxY, boxH, len);
            if (local)
                g.PopMatrix();
            // Counts hidden or outlying blocks too, so the typewriter's progress does not depend
            // on what was visible. Five letters with len 3 give 3; a picture gives 1.
            return Math.Min(Characters, len);
        }

        public static void DrawStringBold(Graphics g, Font font, string text, float x, float y, int color)
        {
            g.PushFont(font);
            g.DrawStringBold(text, x, y, color);
            g.PopFont();
        }

        public void Dispose()
        {
            font_.Dispose();
            text_ = "";
        }

        private void DrawText(Graphics g, float x, float y, float placeInBox, float boxY, float boxH, int len)
        {
            if (IsOutside(placeInBox, font_.GetHeight(), boxY, boxH))
                return;
            string text = len < text_.Length ? text_[..len] : text_;
            // The mark is looked for in the parent's whole text, so one mark affects each block of
            // the layout. The cut comes first, so len counts the block's own characters.
            if (parent_.text_.Contains(Language.NAME_MARK))
                text = Language.Verbatim(text);
            g.SetColor(color_);
            if (borderColor_ == NoBorder)
                font_.Draw(g, text, x, y);
            else
                DrawStringBold(g, font_, text, x, y, borderColor_);
        }

        private void DrawPictograph(Graphics g, float x, float y, float placeInBox, float boxY, float boxH)
        {
            if (!pictographVisible_ || GetPictograph(Parameter(pictographParam_, PicKey)) is not { } picture)
                return;
            Seb seb = picture.Seb;
            if (seb.GetMaxFrame() == 0)
                return;
            int frame = FrameOf(pictographParam_, picture);
            // The tag's number goes before the picture's own. At least 1, because the next step
            // divides by it.
            int wait = Math.Max(ReadNumber(pictographParam_, PicWait, picture.Wait), 1);
            // With wait 3 and 4 frames, draw 14 gives 14 / 3 = 4, and 4 % 4 = frame 0.
            if (frame == Animated)
                frame = parent_.draw_ / wait % seb.GetMaxFrame();
            float offsetX = ReadNumber(pictographParam_, PicX, picture.X);
            float offsetY = ReadNumber(pictographParam_, PicY, picture.Y);
            // Sizes the picture with the font. The offsets above stay in unscaled pixels.
            float scale = font_.GetHeight() / PictographFontSize;

            short[] bounds = seb.GetBoundingRect(frame);
            if (IsOutside(offsetY + placeInBox + bounds[1] * scale, bounds[3] * scale, boxY, boxH))
                return;

            bool transformed = !picture.Transform.IsIdentity();
            for (int layer = 0; layer < seb.GetLayersNum(); layer++)
            {
                // Skipped before anything is pushed, so that each push below meets its pop.
                if (seb.GetSpriteLocal(frame, layer) is not { } sprite || sprite[Seb.SP_TEX_ID] < 0)
                    continue;
                if (transformed)
                    g.PushMatrix(picture.Transform);
                bool blended = Seb.PushBlend(g, sprite);
                int width = sprite[Seb.SP_W], height = sprite[Seb.SP_H];
                // The 0.01 keeps a product just under a whole number, such as 23.999, from being
                // cut to 23.
                g.DrawScaledImage(seb.GetManager()!.img[sprite[Seb.SP_TEX_ID]],
                    x + offsetX + scale * sprite[Seb.SP_TRANS_X], y + offsetY + scale * sprite[Seb.SP_TRANS_Y],
                    (int)(scale * width + 0.01f), (int)(scale * height + 0.01f),
                    sprite[Seb.SP_U], sprite[Seb.SP_V], width, height);
                if (blended)
                    g.PopRenderMode();
                if (transformed)
                    g.PopMatrix();
            }
        }

        /// <summary>
        /// Only what lies wholly outside is left out; nothing is clipped here. For a box from 10 to
        /// 30, a bottom at 9 is outside, while a top at 30 still counts as inside.
        /// </summary>
        private static bool IsOutside(float top, float height, float boxY, float boxH) =>
            boxH != Unbounded && (top + height < boxY || top > boxY + boxH);
    }
}
