namespace form;

/// <summary>A text that is drawn in every frame but seldom changes. It is made anew only for another value or another language,
/// so that steady frames leave no garbage.</summary>
internal sealed class KeptText(Func<long, string> make)
{
    private string? text_;
    private long value_;
    private string? language_;

    public string Of(long value)
    {
        string language = Language.GetLanguageCode();
        if (text_ is null || value != value_ || language != language_)
            (text_, value_, language_) = (make(value), value, language);
        return text_;
    }
}
