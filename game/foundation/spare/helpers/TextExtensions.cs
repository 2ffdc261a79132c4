/// <summary>Words and numbers as people write them.</summary>
internal static class TextExtensions
{
    /// <summary>Without the first occurrence of another text.</summary>
    public static string Remove(this string sourceString, string removeString) =>
        sourceString.IndexOf(removeString, StringComparison.Ordinal) is >= 0 and var index ? sourceString.Remove(index, removeString.Length) : sourceString;

    /// <summary>Each word begins with a capital.</summary>
    public static string UppercaseWords(this string value) =>
        string.Join(' ', value.Split(' ').Select(static word => word == "" ? "" : char.ToUpperInvariant(word[0]) + word[1..]));

    /// <summary>A count with its noun, in languages with one form for 1 (21, 31), one for 2 to 4 (22 to 24) and one for all others.</summary>
    public static string DeclOfNum(this int number, string title1, string title2, string title5, string format = "{0} {1}") =>
        string.Format(format, number, (number % 100, number % 10) switch
        {
            ( >= 5 and < 20, _) => title5,
            (_, 1) => title1,
            (_, >= 2 and <= 4) => title2,
            _ => title5,
        });

    /// <summary>As in 7:09, 5:07:09 or 1:5:07:09: minutes at least, days at most.</summary>
    public static string FormatedDateTime(this TimeSpan span, string spliter = ":")
    {
        var text = $"{span.Minutes:00}{spliter}{span.Seconds:00}";
        return span.Days > 0 ? $"{span.Days}{spliter}{span.Hours}{spliter}{text}"
            : span.Hours > 0 ? $"{span.Hours}{spliter}{text}"
            : $"{span.Minutes}{spliter}{span.Seconds:00}";
    }
}
