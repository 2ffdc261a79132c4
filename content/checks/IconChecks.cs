using Content.Interface;

namespace Content.Checks;

/// <summary>Whether each icon is painted. It would be missed only by whoever sees it.</summary>
internal static class IconChecks
{
    public static void Run(Faults faults)
    {
        foreach (var icon in Enum.GetValues<Icon>())
        {
            try { Icons.Paint(icon, new(width: 1, height: 1, scale: 1)); }
            catch (FormatException mistake) { faults.Add("Icons.cs", mistake.Message); }
        }
    }
}
