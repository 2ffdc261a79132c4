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
        foreach (var name in assembly.GetManifestResourceNames().Order(StringComparer.Ordinal))
        {
            if (!folders.Any(folder => name == $"recipes/{folder}" || name.StartsWith($"recipes/{folder}/"))) continue;
            using var text = assembly.GetManifestResourceStream(name)!;
            var bytes = new byte[text.Length];
            text.ReadExactly(bytes);
            hash.AppendData(bytes);
        }
        return Convert.ToHexString(hash.GetHashAndReset());
    }

    /// <summary>Changes with a table or the plan of a scene.</summary>
    public static string StampOfText(string file)
    {
        using var text = Texts.Open(file);
        return Convert.ToHexString(SHA256.HashData(text));
    }
}
