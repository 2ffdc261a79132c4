namespace Content.Screens;

/// <summary>Stands in the first row, and moves below it where the window is narrow.</summary>
public sealed class GivesWay : Component, ILateStep
{
    private bool? _isNarrow;

    public required float Widest { get; init; }
    public required Vector2 Beside { get; init; }
    public required Vector2 Below { get; init; }

    void ILateStep.LateStep(float seconds)
    {
        var isNarrow = Object.Parent!.Rectangle.Size.X < Widest;
        if (_isNarrow == isNarrow) return;
        _isNarrow = isNarrow;
        Object.Rectangle.Position = isNarrow ? Below : Beside;
    }
}
