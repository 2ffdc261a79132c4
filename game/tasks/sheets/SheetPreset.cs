namespace GameCore.Gameplay.Tasks;

/// <summary>A sheet that authors keep somewhere else, and how it may be used.</summary>
public sealed class SheetPreset
{
    public required string Name { get; init; }

    /// <summary>Its query may hold a key, so it belongs in no file of the project.</summary>
    public string? BaseUrl { get; init; }

    public string? DefaultTab { get; init; }

    public bool AllowAnyTab { get; init; } = true;

    /// <summary>An empty list allows every tab.</summary>
    public IReadOnlyList<string> AllowedTabs { get; init; } = [];

    public IReadOnlyList<string?> Headers { get; init; } = ["Order", "ID", "Description"];
}
