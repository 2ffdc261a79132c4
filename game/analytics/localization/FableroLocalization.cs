namespace FableroSpace;

/// <summary>Texts that come with the configuration, in the language of the machine or else in English.</summary>
public sealed class FableroLocalization(Log log)
{
    private const string Key = "code", English = "en";

    private readonly Dictionary<string, Dictionary<string, string>> _texts = [];

    public FableroLanguages SystemLanguage { get; set; } = MachineLanguage.Read();

    public FableroLanguages CurrentLanguage { get; set; } = FableroLanguages.English;

    /// <summary>Each entry has a key under "code", and a text for each language.</summary>
    public void Setup(Dictionary<string, string>?[] entries)
    {
        _texts.Clear();
        foreach (var entry in entries)
            if (entry?.GetValueOrDefault(Key) is { } key) _texts[key] = entry;
        var isSupported = ColumnOf(SystemLanguage) != null;
        CurrentLanguage = isSupported ? SystemLanguage : FableroLanguages.English;
        if (!isSupported && SystemLanguage != FableroLanguages.Unknown && _texts.Count > 0)
            log.Warning($"Lanugage: {SystemLanguage} is not supported! Changing to English!");
    }

    public bool Has(string key) => _texts.ContainsKey(key);

    /// <summary>Values take the places of {1}, {2} and so on. Line breaks and tabs are written as \n and \t.</summary>
    public string GetLocalizedText(string key, params ReadOnlySpan<string?> values)
    {
        if (!_texts.TryGetValue(key, out var languages)) return $"NOT FOUND[{key}]";
        var text = languages.GetValueOrDefault(ColumnOf(CurrentLanguage) ?? English) ?? languages.GetValueOrDefault(English) ?? "";
        for (var i = 0; i < values.Length; i++)
            if (values[i] is { } value) text = text.Replace($"{{{i + 1}}}", value);
        return text.Replace(@"\n", "\n").Replace(@"\t", "\t");
    }

    /// <summary>Null for a language in which there are no texts.</summary>
    private static string? ColumnOf(FableroLanguages language) => language switch
    {
        FableroLanguages.Arabic => "ar",
        FableroLanguages.German => "de",
        FableroLanguages.English => English,
        FableroLanguages.French => "fr",
        FableroLanguages.Hindi => "hi",
        FableroLanguages.Italian => "it",
        FableroLanguages.Japanese => "jp",
        FableroLanguages.Korean => "ko",
        FableroLanguages.Portuguese => "pt",
        FableroLanguages.Russian => "ru",
        FableroLanguages.Spanish => "sp",
        FableroLanguages.Turkish => "tr",
        FableroLanguages.Chinese or FableroLanguages.ChineseSimplified or FableroLanguages.ChineseTraditional => "zh",
        _ => null,
    };
}
