namespace Content.Bench;

/// <summary>Where a measured game keeps its records. It goes when the program ends.</summary>
internal static class PassingFolder
{
    public static string Make()
    {
        var folder = Directory.CreateTempSubdirectory("willowbend").FullName;
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(folder, recursive: true);
        return folder;
    }
}
