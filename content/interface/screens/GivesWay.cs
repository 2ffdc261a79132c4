namespace Content.Screens;

/// <summary>Stands between two others in the middle of the first row, and below it while they need the room.</summary>
public sealed class GivesWay : Component, ILateStep
{
    private const float Room = 20, Seconds = 0.3f;

    private bool? _isBelow;

    public required Rectangle Left { get; init; }
    public required Rectangle Right { get; init; }
    public required Vector2 Beside { get; init; }
    public required Vector2 Below { get; init; }

    void ILateStep.LateStep(float seconds)
    {
        var own = Object.Rectangle;
        var (middle, side) = (Object.Parent!.Rectangle.Size.X / 2, Theme.Corner + own.Size.X / 2 + (_isBelow == true ? 2 * Room : Room)); // no to and fro
        var isBelow = middle + Beside.X < side + Left.Size.X || middle - Beside.X < side + Right.Size.X;
        if (_isBelow == isBelow) return;
        var place = isBelow ? Below : Beside;
        if (_isBelow == null) own.Position = place;
        else own.PositionTo(place, Seconds).InRealTime();
        _isBelow = isBelow;
    }
}
