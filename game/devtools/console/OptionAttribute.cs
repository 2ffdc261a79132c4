namespace Kestrum.DeveloperUtilities;

/// <summary>Makes a property or a method a row of the developer console.</summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Method)]
internal sealed class OptionAttribute(string category, int sort, string name) : Attribute
{
    public string Category => category;
    public int Sort => sort;
    public string Name => name;

    /// <summary>The most that a text takes. With more than one it stands below its name, as wide as the console.</summary>
    public int Lines { get; init; } = 1;

    /// <summary>The range of a number; without one everything goes.</summary>
    public int Min { get; init; } = int.MinValue;
    public int Max { get; init; } = int.MaxValue;
}
