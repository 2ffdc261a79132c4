public sealed record NameGeneratorPreset(IReadOnlyList<string> FirstNames, IReadOnlyList<string> LastNames)
{
    /// <summary>Each first name with each last name. They are joined once, as guests are named all day long.</summary>
    public string[][] FullNames { get; } = [.. FirstNames.Select(first => LastNames.Select(last => $"{first} {last}").ToArray())];
}
