using System.Globalization;

namespace FableroSpace;

/// <summary>Texts that come with the configuration, in the language of the machine or else in English.</summary>
public sealed class FableroLocalization
{
    private const string Key = "code", English = "en";

    private Dictionary<string, Dictionary<string, string>> _texts = [];

    public FableroLanguages CurrentLanguage { get; set; } = OfMachine();

    /// <summary>Each entry has a key under "code", and a text for each language.</summary>
    public void Setup(Dictionary<string, string>[] entries)
    {
        var texts = new Dictionary<string, Dictionary<string, string>>();
        foreach (var entry in entries)
            if (entry.TryGetValue(Key, out var key)) texts[key] = entry;
        _texts = texts; // the game may be reading the old ones
    }

    public bool Has(string key) => _texts.ContainsKey(key);

    /// <summary>Values take the places of {1}, {2} and so on. Line breaks and tabs are written as \n and \t.</summary>
    public string GetLocalizedText(string key, params ReadOnlySpan<string> values)
    {
        if (!_texts.TryGetValue(key, out var languages)) return $"NOT FOUND[{key}]";
        var text = languages.GetValueOrDefault(ColumnOf(CurrentLanguage)) ?? languages.GetValueOrDefault(English) ?? "";
        for (var i = 0; i < values.Length; i++) text = text.Replace($"{{{i + 1}}}", values[i]);
        return text.Replace(@"\n", "\n").Replace(@"\t", "\t");
    }

    private static string ColumnOf(FableroLanguages language) => language switch
    {
        FableroLanguages.Arabic => "ar",
        FableroLanguages.German => "de",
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
        _ => English,
    };

    private static FableroLanguages OfMachine()
    {
        var culture = CultureInfo.InstalledUICulture;
        while (culture.Parent.Name != "") culture = culture.Parent;
        return Enum.TryParse<FableroLanguages>(culture.EnglishName, out var language) ? language : FableroLanguages.English;
    }
}
