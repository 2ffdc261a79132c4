namespace KestrumTemplates.RvPlacements;

public enum DownAreaLayoutType { Horizontal = 0, Vertical = 1, Grid = 2 }

public enum GridConstraint { Flexible = 0, FixedColumnCount = 1, FixedRowCount = 2 }

/// <summary>How the cells of a lower area lie.</summary>
public sealed record DownAreaLayoutConfig(DownAreaLayoutType LayoutType = DownAreaLayoutType.Horizontal)
{
    /// <summary>Below 0 they overlap.</summary>
    public float Spacing { get; init; } = 10;

    /// <summary>Larger cells keep more distance. Not in a grid.</summary>
    public bool UseCustomSpacing { get; init; }

    /// <summary>Left, top, right, bottom.</summary>
    public Vector4 Padding { get; init; }

    /// <summary>0, 0 is the top left corner, 1, 1 the bottom right one.</summary>
    public Vector2 ChildAlignment { get; init; } = new(0.5f);

    public bool ChildForceExpandWidth { get; init; }
    public bool ChildForceExpandHeight { get; init; }
    public Vector2 CellSize { get; init; } = new(100);
    public Vector2 GridSpacing { get; init; } = new(10);
    public GridConstraint GridConstraint { get; init; } = GridConstraint.FixedColumnCount;
    public int ConstraintCount { get; init; } = 3;

    /// <summary>The gap between two neighbours that take so much room on average.</summary>
    public float SpacingFor(float multiplier) => multiplier <= 0 ? Spacing : Spacing >= 0 ? Spacing * multiplier : Spacing / multiplier;
}
