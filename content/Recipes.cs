using System.Security.Cryptography;
using Content.Tables;

namespace Content;

/// <summary>The code that makes art and sounds is built into the program as texts too, so that a changed recipe is noticed.</summary>
public static class Recipes
{
    /// <summary>Changes whenever a file in one of these folders does. A folder may also be a single file.</summary>
    public static string Stamp(params string[] folders)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        var assembly = typeof(Recipes).Assembly;
        var names = assembly.GetManifestResourceNames().Order(StringComparer.Ordinal).ToArray();
        foreach (var name in folders.SelectMany(folder => FilesOf(folder, names)))
        {
            using var text = assembly.GetManifestResourceStream(name)!;
            var bytes = new byte[text.Length];
            text.ReadExactly(bytes);
            hash.AppendData(bytes);
        }
        return Convert.ToHexString(hash.GetHashAndReset());
    }

    /// <summary>One that was renamed would otherwise drop out of its stamp, and what was kept would never be made anew.</summary>
    private static string[] FilesOf(string folder, string[] names) =>
        Array.FindAll(names, name => name == $"recipes/{folder}" || name.StartsWith($"recipes/{folder}/", StringComparison.Ordinal)) is [_, ..] files
            ? files
            : throw new ArgumentException($"There are no recipes in \"{folder}\".");

    /// <summary>Changes with a table or the plan of a scene.</summary>
    public static string StampOfText(string file)
    {
        using var text = Texts.Open(file);
        return Convert.ToHexString(SHA256.HashData(text));
    }
}
