namespace Kestrum.SceneFader;

/// <summary>Squares that cover the window one after the other.</summary>
public abstract class SquareFaderAnimation : MovingFaderAnimation
{
    private const float SquareFade = 0.1f, TextFade = 0.3f, Spread = 0.5f; // seconds; the last one is from the first square to the last

    private const float Widest = 2600, Highest = 1280; // units that a window may have across and down

    private readonly List<Image> _parts = [];

    /// <summary>Its colours take turns like those of a chessboard.</summary>
    public required Color[] Colors { get; init; }
    public required SceneObject PartParent { get; init; }
    public required Group LoadingText { get; init; }

    /// <summary>The side of a square in units.</summary>
    public float PartSize { get; init; } = 120;

    protected override void OnCreated()
    {
        var (columns, rows) = ((int)MathF.Ceiling(Widest / PartSize), (int)MathF.Ceiling(Highest / PartSize));
        for (var i = 0; i < columns * rows; i++)
        {
            var (column, row) = (i % columns, i / columns);
            var part = new Image { IsPlain = true, Color = Colors[(column + row) % Colors.Length].WithOpacity(0) };
            PartParent.Add(Tree.Box()
                .Size(PartSize + 1, PartSize + 1)
                .At(0.5f, 0.5f, (column - (columns - 1) / 2f) * PartSize, (row - (rows - 1) / 2f) * PartSize)
                .With(part));
            _parts.Add(part);
        }
    }

    protected override void Move(Sequence movement, bool isShown)
    {
        movement.Insert(0, LoadingText.FadeTo(isShown ? 1 : 0, TextFade));
        Sort(_parts);
        for (var i = 0; i < _parts.Count; i++) movement.Insert(Spread * i / _parts.Count, _parts[i].FadeTo(isShown ? 1 : 0, SquareFade));
    }

    protected override void Set(bool isShown)
    {
        LoadingText.Opacity = isShown ? 1 : 0;
        foreach (var part in _parts) part.Opacity = isShown ? 1 : 0;
    }

    /// <summary>In the order in which they change.</summary>
    protected abstract void Sort(List<Image> parts);
}
