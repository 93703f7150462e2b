using System.Text.RegularExpressions;

namespace moriv.vanta.util;

/// <content>The reader of the settings file.</content>
public partial class LanguageConfig
{
    /// <summary>A priority that is written down always outranks the order of the lines.</summary>
    private const int PriorityStep = 100;

    private enum Section { Skipped, Config, Global, Language }

    /// <summary>Reads a settings file in place of the earlier one; none leaves everything as it is.</summary>
    /// <exception cref="FormatException">Names the first line that is wrong. What was read up to there stays.</exception>
    public void Load(byte[]? data)
    {
        if (data is null)
            return;
        settings_.Clear();
        flag_ = (int)Flag.Empty;

        Section section = Section.Skipped;
        bool isGlobalSeen = false;
        bool isLanguageSeen = false;
        string[] lines = StringUtil.GetString(data).Split('\n', StringSplitOptions.RemoveEmptyEntries);
        for (int i = 0; i < lines.Length; i++)
        {
            string line = lines[i].Trim();
            if (line.Length == 0 || line[0] == ';')
                continue;
            if (ConfigHeader().IsMatch(line))
                section = Section.Config;
            else if (GlobalHeader().Match(line) is { Success: true } global)
                section = IsForThisBuild(global, ref isGlobalSeen) ? Section.Global : Section.Skipped;
            else if (LanguageHeader().Match(line) is { Success: true } language)
                section = IsForThisBuild(language, ref isLanguageSeen) ? Section.Language : Section.Skipped;
            else if (section != Section.Skipped && !ReadEntry(section, line))
                throw new FormatException($"Failed to load language setting.\r\n{i + 1}:{line.Replace('\t', ' ')}");
        }

        // Among equals the earlier line ranks higher.
        for (int i = 0; i < settings_.Count; i++)
            settings_[i].priority_ += settings_.Count - i;
    }

    /// <summary>A section may be for builds of one language. One for all counts only before one for this build.</summary>
    private static bool IsForThisBuild(Match header, ref bool isSeen)
    {
        string build = header.Groups[1].Value.ToLowerInvariant();
        string own = Config.LANGUAGE switch { 0 => "ja", 1 => "en", _ => "mu" };
        bool accepted = build == own || (build == "" && !isSeen);
        isSeen |= accepted;
        return accepted;
    }

    private bool ReadEntry(Section section, string line)
    {
        if (Entry().Match(line) is not { Success: true } entry)
            return false;
        string value = entry.Groups[2].Value.Trim();
        switch (section, entry.Groups[1].Value.ToLowerInvariant())
        {
            case (Section.Config, "version"):
                return TryReadInt(value, out version_);
            case (Section.Global, "flag"):
                return TryReadFlag(value, out flag_);
            case (Section.Language, "code"):
                int flag = (int)(value.Contains('!') ? Flag.Disable : Flag.Empty);
                settings_.Add(new Settings(value.Replace("!", ""), NotSet, flag));
                return true;
            case (Section.Language, "priority"):
                if (settings_.Count == 0 || !TryReadInt(value, out int priority))
                    return false;
                settings_[^1].priority_ = priority * PriorityStep;
                return true;
            case (Section.Language, "flag"):
                if (settings_.Count == 0 || !TryReadFlag(value, out int added))
                    return false;
                Settings last = settings_[^1];
                last.flag_ = last.flag_ == (int)Flag.Empty ? added : last.flag_ | added;
                return true;
            default:
                return true;
        }
    }

    /// <summary>A decimal number; nothing at all reads as -1.</summary>
    public static bool TryReadInt(string text, out int value)
    {
        value = NotSet;
        return text.Trim().Length == 0 || int.TryParse(text.Trim(), out value);
    }

    /// <summary>Flags separated by "|"; nothing at all reads as not set.</summary>
    public static bool TryReadFlag(string text, out int value)
    {
        value = text.Length == 0 ? (int)Flag.Empty : 0;
        foreach (string word in text.Split('|', StringSplitOptions.RemoveEmptyEntries))
        {
            switch (word.Trim().ToLowerInvariant())
            {
                case "switch":
                    value |= (int)Flag.Switch;
                    break;
                case "create":
                    value |= (int)Flag.Create;
                    break;
                case "disable":
                    value |= (int)Flag.Disable;
                    break;
                default:
                    return false;
            }
        }

        return true;
    }

    [GeneratedRegex(@"\[\s*config\s*\]", RegexOptions.IgnoreCase)]
    private static partial Regex ConfigHeader();

    [GeneratedRegex(@"\[\s*global\s*settings\s*.?(ja|en|mu)?\s*\]", RegexOptions.IgnoreCase)]
    private static partial Regex GlobalHeader();

    [GeneratedRegex(@"\[\s*language\s*settings\s*.?(ja|en|mu)?\s*\]", RegexOptions.IgnoreCase)]
    private static partial Regex LanguageHeader();

    [GeneratedRegex(@"([a-zA-Z0-9]+)\s*=\s*(.*)")]
    private static partial Regex Entry();
}
