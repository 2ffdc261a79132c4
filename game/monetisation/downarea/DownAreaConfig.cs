namespace KestrumTemplates.RvPlacements;

public enum DownAreaMode { Null = 0, Custom = 1, ShowResources = 2, ShowStatBonus = 3, ShowHorseInfo = 4, ShowSimpleText = 5 }

public enum SimpleTextMode { Static = 0, Formatted = 1 }

/// <param name="StatId">One of the <see cref="StatBonusPreset"/>.</param>
public sealed record StatBonusData(string StatId, string BonusText);

/// <summary>What the lower area of a window shows. Each mode reads its own values.</summary>
public sealed record DownAreaConfig(DownAreaMode Mode = DownAreaMode.Null)
{
    public Template? CustomPrefab { get; init; }

    /// <summary>The stats lie on the container of their preset.</summary>
    public bool ShowBackground { get; init; } = true;

    public Vector3 CellScale { get; init; } = Vector3.One;
    public IReadOnlyList<StatBonusData> StatBonuses { get; init; } = [];
    public SimpleTextMode TextMode { get; init; }
    public string StaticText { get; init; } = "";

    /// <summary>For the value that a strategy brings.</summary>
    public string Format { get; init; } = "{0}";

    public DownAreaLayoutConfig LayoutConfig { get; init; } = new();
}
