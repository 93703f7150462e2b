/*
 * Lets a player enter a text, checks it and returns it, or null when the player goes back. Init
 * builds the label, the box and the two buttons; one Show holds its caller in a loop, the other
 * returns at once and reports through a method. Both end in ComponentAction, where the accepting
 * button leads to Check. Check sets result_ and end_ only for a text that Judge accepts; otherwise
 * it shows the reason, end_ stays false and the input opens again.
 */
using moriv.vanta.panel;

namespace moriv.vanta.panel
{
    /// <summary>Marks of the texts that players enter.</summary>
    public static class MainPanelText
    {
        /// <summary>Ends a player's own words: the translation leaves such a text as it is, and hides the mark.</summary>
        public const string EndMark = "\b";
    }
}

namespace qnv.panel
{
    /// <summary>Asks for a name or a word and checks it: length, characters that the saves cannot hold, emptiness. A rejected
    /// text says why and can be mended. For one entry.</summary>
    public class MainPanel : FepPanel
    {
        public delegate void OnFinishMethod(string? result);

        private const int FullText = 2;
        /// <summary>
        /// This pair of characters is refused in every input mode, whatever SetProhibition was
        /// given.
        /// </summary>
        private const string Command = "';";

        private enum Verdict { Accepted, TooLong, Prohibited, Empty, Command }

        protected Label? lbl1;
        protected TextBox? txtBox;
        protected Button? btn, btn2;
        private Canvas? bkCanvas_;
        /// <summary>
        /// The same limit in two units: maxLength_ counts half-width characters for Japanese,
        /// maxWidth_ is the drawn width of that many "w" for other languages.
        /// </summary>
        private int maxLength_, maxWidth_;
        private char[] prohibition_ = ['/', '|', '<', '>'];
        private string itemName_ = "名前";
        private bool endMark_ = true, trim_;
        private int inputMode_ = FullText;
        private bool end_;
        private string? result_;
        /// <summary>
        /// defaultText_ is what the box showed at first, originalText_ what the caller passed in.
        /// Check compares with the one and returns the other.
        /// </summary>
        private string defaultText_ = "", originalText_ = "";
        private readonly string?[] bkSoftLabels_ = new string?[4];
        /// <summary>
        /// Null while the holding Show runs; ComponentAction tells the two ways of showing apart by
        /// it.
        /// </summary>
        private OnFinishMethod? onFinishMethod_;

        /// <summary>A panel without parts, for those who build their own.</summary>
        public MainPanel()
        {
        }

        /// <param name="maxLength">In half-width characters.</param>
        /// <param name="inputMode">Numbers 0, letters 1, any text 2.</param>
        /// <param name="itemName">What is asked for, for the messages; null keeps "名前".</param>
        public MainPanel(string label, string defaultText, int maxLength, int inputMode, string? itemName) =>
            Init(label, defaultText, maxLength, inputMode, itemName);

        /// <summary>
        /// Replaces the default characters instead of adding to them; null allows them all. The
        /// array is copied, so later changes by the caller have no effect.
        /// </summary>
        public void SetProhibition(char[]? words) => prohibition_ = words is null ? [] : [.. words];
        public void SetItemName(string name) => itemName_ = name;
        /// <summary>
        /// Init overrides this and the trimming for numbers and letters, so a different choice has
        /// to be set after it.
        /// </summary>
        public void SetEndMark(bool enable) => endMark_ = enable;
        public void SetTrim(bool enable) => trim_ = enable;

        protected void Init(string label, string defaultText, int maxLength, int inputMode, string? itemName)
        {
            originalText_ = defaultText;
            maxLength_ = maxLength;
            inputMode_ = inputMode;
            itemName_ = itemName ?? itemName_;
            // Numbers and letters come back without the mark and without blanks around them.
            if (inputMode != FullText)
                (endMark_, trim_) = (false, true);
            // Needed by CutToWidth below. The lower bound of 0 is there because a negative count
            // would throw.
            maxWidth_ = GetStringWidth(new string('w', Math.Max(maxLength, 0)));

            lbl1 = new Label(label);
            // Outside Japanese the limit is a width, so an overlong default is cut until it would
            // pass Judge's length check.
            txtBox = new TextBox(Language.Japanese ? defaultText : CutToWidth(defaultText), 20, 1, 0);
            txtBox.SetInputMode(inputMode);
            txtBox.SetMaxLength(maxLength);
            btn = new Button("決定");
            btn2 = new Button("戻る");
            // Read back from the box, because Check has to compare with the text as the box
            // returns it, not as it was handed in.
            defaultText_ = txtBox.GetText();
            Add(lbl1);
            Add(txtBox);
            Add(btn);
            Add(btn2);
        }

        /// <summary>
        /// Finds the longest beginning that is no wider than maxWidth_ by measuring one character
        /// more each time.
        /// </summary>
        private string CutToWidth(string text)
        {
            var length = 0;
            while (length < text.Length && GetStringWidth(text[..(length + 1)]) <= maxWidth_)
                length++;
            return text[..length];
        }

        private static int GetStringWidth(string str)
        {
            var font = new Font();
            var width = font.StringWidth(str);
            font.Dispose();
            return width;
        }

        /// <summary>Holds the caller until a text is accepted; null when the player goes back.</summary>
        public virtual string? Show(Canvas canvas)
        {
            bkCanvas_ = canvas;
            // Cleared so that ComponentAction neither calls a method from an earlier entry nor
            // restarts the input; the loop below does the reopening.
            onFinishMethod_ = null;
            end_ = false;
            while (!end_)
            {
                Show();
                IApplication.Sleep(1);
            }
            return result_;
        }

        /// <summary>Returns at once; the method gets the accepted text, or null when the player goes back.</summary>
        public virtual void Show(Canvas canvas, OnFinishMethod onFinishMethod)
        {
            bkCanvas_ = canvas;
            // The labels are saved before they are blanked, and ComponentAction puts them back
            // once the entry has ended.
            for (var i = 0; i < bkSoftLabels_.Length; i++)
                bkSoftLabels_[i] = canvas.GetSoftLabel(i);
            canvas.SetSoftLabel("", "", null, null);
            canvas.UpdateSoftLabel();
            end_ = false;
            onFinishMethod_ = onFinishMethod;
            Start();
        }

        public override void ComponentAction(Component c, int type, int param)
        {
            if (type == BUTTON_PRESSED)
            {
                // Any button other than the accepting one counts as going back and gives null.
                // Line breaks in an entered text become blanks before the check.
                if (c != btn)
                    (result_, end_) = (null, true);
                else
                    Check(txtBox!.GetText().Replace('\n', ' '));
            }
            if (!end_)
            {
                // The form that holds its caller opens the input again by itself.
                if (onFinishMethod_ is not null)
                    Start();
                return;
            }
            onFinishMethod_?.Invoke(result_);
            bkCanvas_?.SetSoftLabel(bkSoftLabels_[0], bkSoftLabels_[1], bkSoftLabels_[2], bkSoftLabels_[3]);
        }

        private void Check(string entered)
        {
            var text = trim_ ? entered.Trim() : entered;
            // Judged after trimming, so blanks around a number do not count towards its length.
            var verdict = Judge(text);
            if (verdict != Verdict.Accepted)
            {
                var dialog = new Dialog(Dialog.DIALOG_WARNING, "ﾒｯｾｰｼﾞ");
                dialog.SetText(Reason(verdict));
                dialog.Show();
                return;
            }
            // An untouched default returns the caller's own text in full, even if the box showed
            // it cut. With the default "Ann", leaving it gives "Ann", and entering "Bob" gives
            // "Bob" followed by the mark.
            result_ = text == defaultText_ ? originalText_ : text + MainPanelText.EndMark;
            // Removes marks from the end in both cases, also one that the caller's default brought
            // along.
            if (!endMark_)
                result_ = result_.TrimEnd(MainPanelText.EndMark[0]);
            end_ = true;
        }

        /// <summary>
        /// The order decides which reason the player sees when several apply; length comes last.
        /// </summary>
        private Verdict Judge(string text)
        {
            if (text.Contains(Command))
                return Verdict.Command;
            // Marks and blanks alone count as empty, even when trimming is off.
            if (text.Trim(MainPanelText.EndMark[0]).Trim().Length == 0)
                return Verdict.Empty;
            if (text.IndexOfAny(prohibition_) >= 0)
                return Verdict.Prohibited;
            var tooLong = Language.Japanese ? GetStringLength(text) > maxLength_ : GetStringWidth(text) > maxWidth_;
            return tooLong ? Verdict.TooLong : Verdict.Accepted;
        }

        /// <summary>
        /// The first arm takes other languages, so the next two serve Japanese only. A limit of 16
        /// reads as 8 full-width characters for any text, and as 16 for numbers and letters. The
        /// last arm is for Verdict.Command.
        /// </summary>
        private string Reason(Verdict verdict) => verdict switch
        {
            Verdict.TooLong when !Language.Japanese => Fill("内容を短くして下さい", ""),
            Verdict.TooLong when inputMode_ == FullText => Fill("全角<0>文字以内にして下さい", (maxLength_ / 2).ToString()),
            Verdict.TooLong => Fill("<0>文字以内にして下さい", maxLength_.ToString()),
            Verdict.Prohibited => Fill("システムの都合上 <0> は使えません", string.Join(' ', prohibition_)),
            Verdict.Empty => Fill("<0>を入力して下さい", itemName_),
            _ => Fill("システムの都合上 <0> は使えません", Command),
        };

        /// <summary>
        /// Translates first and fills in afterwards, because the pattern with "&lt;0&gt;" is what
        /// gets looked up.
        /// </summary>
        private static string Fill(string text, string argument) => StringUtil.Replace(Language.TranslateText(text, true), argument);
    }
}
