using System.Reflection;

namespace FableroSpace;

/// <summary>Documents that are built into a library as text files. One serves until a server has answered for the first time.</summary>
public sealed class ShippedConfigurations(Assembly library)
{
    /// <summary>Empty if there is none of that name.</summary>
    public string Read(string name)
    {
        if (library.GetManifestResourceStream($"{name}.txt") is not { } file) return "";
        using var reader = new StreamReader(file);
        return reader.ReadToEnd();
    }
}
