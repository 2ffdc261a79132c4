namespace Kestrum.SceneFader;

/// <summary>Squares that cover the window one after the other, as many as it takes.</summary>
public abstract class SquareFaderAnimation : MovingFaderAnimation
{
    private const float SquareFade = 0.1f, TextFade = 0.3f; // seconds
    private const float Overlap = 2; // units, so that no seam shows

    private readonly List<Image> _parts = [];
    private (int Columns, int Rows) _grid;

    /// <summary>Its colours take turns like those of a chessboard.</summary>
    public required Color[] Colors { get; init; }

    /// <summary>Fills the window.</summary>
    public required SceneObject PartParent { get; init; }

    public required Group LoadingText { get; init; }

    /// <summary>The side of a square in units.</summary>
    public float PartSize { get; init; } = 120;

    /// <summary>Seconds from the first square to the last.</summary>
    public float Spread { get; init; } = 0.5f;

    protected override void Move(Sequence movement, bool isShown)
    {
        FitToWindow(opacity: isShown ? 0 : 1);
        Sort(_parts);
        movement.Insert(0, LoadingText.FadeTo(isShown ? 1 : 0, TextFade));
        for (var i = 0; i < _parts.Count; i++) movement.Insert(Spread * i / _parts.Count, _parts[i].FadeTo(isShown ? 1 : 0, SquareFade));
    }

    protected override void Set(bool isShown)
    {
        if (isShown) FitToWindow(opacity: 1);
        LoadingText.Opacity = isShown ? 1 : 0;
        foreach (var part in _parts) part.Opacity = isShown ? 1 : 0;
    }

    /// <summary>In the order in which they change.</summary>
    protected abstract void Sort(List<Image> parts);

    /// <summary>Lays new squares if the window has another shape than the last time.</summary>
    private void FitToWindow(float opacity)
    {
        var room = PartParent.Rectangle.MeasureNow() / PartSize;
        var (columns, rows) = ((int)MathF.Ceiling(room.X), (int)MathF.Ceiling(room.Y));
        if (_grid == (columns, rows)) return;
        _grid = (columns, rows);
        foreach (var old in _parts) old.Object.Destroy();
        _parts.Clear();
        for (var i = 0; i < columns * rows; i++)
        {
            var (row, column) = Math.DivRem(i, columns);
            var square = Tree.Box().Size(PartSize + Overlap, PartSize + Overlap).At(0.5f, 0.5f, FromMiddle(column, columns), FromMiddle(row, rows));
            _parts.Add(PartParent.Add(square).Add(new Image { IsPlain = true, Color = Colors[(column + row) % Colors.Length].WithOpacity(opacity) }));
        }
    }

    private float FromMiddle(int place, int count) => (place - (count - 1) / 2f) * PartSize;
}
