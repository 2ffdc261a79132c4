/*
 * Derives the player's language from the locale variables of the environment. Read picks the
 * locale, and Of looks it up in OfCode, first with its region and then by language alone.
 */
using static FableroSpace.FableroLanguages;

namespace FableroSpace;

/// <summary>The language that the player has set. Cultures cannot tell it, since the program runs with the invariant one alone.</summary>
internal static class MachineLanguage
{
    /// <summary>
    /// Order matters: the first one with a value wins, so LC_ALL overrides the others.
    /// </summary>
    private static readonly string[] Variables = ["LC_ALL", "LC_MESSAGES", "LANG"];

    /// <summary>
    /// A variable set to nothing counts as unset. If none has a value, the empty locale ends as
    /// Unknown.
    /// </summary>
    public static FableroLanguages Read() => Of(Variables.Select(Environment.GetEnvironmentVariable).FirstOrDefault(locale => locale is { Length: > 0 }) ?? "");

    /// <param name="locale">Such as "de_AT.UTF-8".</param>
    public static FableroLanguages Of(string locale) => OfCode(locale.Split('.', '@')[0]) ?? OfCode(locale.Split('_', '.', '@')[0]) ?? Unknown;

    /// <summary>
    /// Null instead of Unknown lets Of go on to the shorter code: "zh_TW.UTF-8" matches as "zh_TW",
    /// while "de_AT.UTF-8" fails as "de_AT" and then matches as "de". The comparison is
    /// case-sensitive.
    /// </summary>
    private static FableroLanguages? OfCode(string code) => code switch
    {
        "af" => Afrikaans,
        "ar" => Arabic,
        "eu" => Basque,
        "be" => Belarusian,
        "bg" => Bulgarian,
        "ca" => Catalan,
        "zh" => Chinese,
        "cs" => Czech,
        "da" => Danish,
        "nl" => Dutch,
        "en" => English,
        "et" => Estonian,
        "fo" => Faroese,
        "fi" => Finnish,
        "fr" => French,
        "de" => German,
        "el" => Greek,
        "he" => Hebrew,
        "hu" => Hungarian,
        "is" => Icelandic,
        "id" => Indonesian,
        "it" => Italian,
        "ja" => Japanese,
        "ko" => Korean,
        "lv" => Latvian,
        "lt" => Lithuanian,
        "no" or "nb" or "nn" => Norwegian,
        "pl" => Polish,
        "pt" => Portuguese,
        "ro" => Romanian,
        "ru" => Russian,
        "sr" or "hr" or "bs" => SerboCroatian,
        "sk" => Slovak,
        "sl" => Slovenian,
        "es" => Spanish,
        "sv" => Swedish,
        "th" => Thai,
        "tr" => Turkish,
        "uk" => Ukrainian,
        "vi" => Vietnamese,
        "zh_CN" or "zh_SG" => ChineseSimplified,
        "zh_TW" or "zh_HK" => ChineseTraditional,
        "hi" => Hindi,
        _ => null,
    };
}
