namespace Content.Checks;

/// <summary>Where a game that is checked or measured keeps its records. It goes when the program ends.</summary>
internal static class PassingFolder
{
    public static string Make()
    {
        var folder = Directory.CreateTempSubdirectory("willowbend").FullName;
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(folder, recursive: true);
        return folder;
    }
}
