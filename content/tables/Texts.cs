namespace Content.Tables;

/// <summary>The tables and plans, which are built into the program.</summary>
internal static class Texts
{
    public static Stream Open(string file) =>
        typeof(Texts).Assembly.GetManifestResourceStream(file) ?? throw new ArgumentException($"There is no text {file}.");
}
