using Engine.Scenes;

namespace online;

/// <summary>The columns of the word table and of the error codes.</summary>
public enum GameLanguage { LANGUAGE_CN, LANGUAGE_EN, LANGUAGE_JP, LANGUAGE_OTHER }

/// <summary>The online edition's data tables, and its texts by number.</summary>
public class DataTableManager : Behaviour
{
    private readonly SystemConfig _mSystemConfig = new();

    public GameLanguage MCurrentLanguage { get; set; }

    /// <inheritdoc cref="SystemConfig.GetConfig"/>
    public T? GetConfig<T>() where T : ConfigBase, new() => _mSystemConfig.GetConfig<T>();

    /// <summary>Empty for a word that the table lacks.</summary>
    public string GetWordText(int id) => GetConfig<WordConfig>()?.GetWordByID(id, (int)MCurrentLanguage) ?? "";

    public string GetWordText(string? id) => GetWordText(StrParser.ParseDecInt(id, -1));

    /// <summary>Empty for a code that the table lacks, null when its row lacks the language.</summary>
    public string? GetErrorCodeText(int code) =>
        GetConfig<ErrorCodeConfig>() is { } table ? table.GetWordByID(code, (int)MCurrentLanguage) : "";

    public void Dispose() => _mSystemConfig.Dispose();

    protected override void OnCreated() => _mSystemConfig.Initialize();
}
