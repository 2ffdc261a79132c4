using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Engine;

/// <summary>Reads <c>&lt;color=#RRGGBB&gt;words&lt;/color&gt;</c>, also with two more digits for the opacity. Other tags stay letters.</summary>
internal static partial class ColorTags
{
    /// <summary>Gives the bare letters, and adds where among them the colour changes. No colour is the text's own.</summary>
    public static string Read(string tagged, List<(int Start, Color? Color)> changes)
    {
        var letters = new StringBuilder();
        var open = new Stack<Color>();
        var next = 0;
        foreach (Match tag in Tag().Matches(tagged))
        {
            letters.Append(tagged, next, tag.Index - next);
            next = tag.Index + tag.Length;
            if (tag.Groups["rgb"].Success) open.Push(ColorOf(tag));
            else open.TryPop(out _);
            changes.Add((letters.Length, open.TryPeek(out var color) ? color : null));
        }
        return letters.Append(tagged, next, tagged.Length - next).ToString();
    }

    private static Color ColorOf(Match tag)
    {
        var opacity = tag.Groups["opacity"];
        return Color.Hex(Number(tag.Groups["rgb"]), opacity.Success ? Number(opacity) / 255f : 1);
    }

    private static uint Number(Capture digits) => uint.Parse(digits.ValueSpan, NumberStyles.HexNumber, CultureInfo.InvariantCulture);

    [GeneratedRegex("<color=#(?<rgb>[0-9A-Fa-f]{6})(?<opacity>[0-9A-Fa-f]{2})?>|</color>")]
    private static partial Regex Tag();
}
