using Content.Templates;

namespace Content.Screens;

/// <summary>
/// The mission's words are always to be read. While the arrow in the world would lie under them, a picture of it stands beside
/// the panel and points at what is hidden there.
/// </summary>
public sealed class PointsUnderPanel(SceneObject standIn) : Component, ILateStep
{
    private const float Margin = 0.05f; // of the window's height: the arrow's own size, and its hop
    private const float WideMargin = 0.09f; // for letting go, or the two would take turns with each hop
    private const float LeftTurn = 180, UpTurn = 90;

    private ShyArrow? _arrow;

    /// <summary>The panel and all that lies above it up to the corner of the window.</summary>
    private Vector2 Corner => new(Object.Rectangle.OnWindow.Right, Object.Rectangle.OnWindow.Bottom);

    void ILateStep.LateStep(float seconds) => StandIn(FindCoveredArrow());

    protected override void OnStarted() => _arrow = World.Scenes.Current?.Root.FindBelow<ShyArrow>();

    protected override void OnDisabled() => StandIn(null);

    private void StandIn(Vector2? goal)
    {
        _arrow?.HasStandIn = goal != null;
        standIn.Active = goal != null;
        if (goal is not { } spot) return;
        var toCorner = Corner - spot;
        var isRight = toCorner.X < toCorner.Y;
        var half = standIn.Rectangle.OnWindow.Width / 2;
        var beside = isRight ? new Vector2(Corner.X + half, MathF.Min(spot.Y, Corner.Y)) : new Vector2(MathF.Min(spot.X, Corner.X), Corner.Y + half);
        standIn.Rectangle.Position = standIn.Rectangle.Parent!.FromWindow(beside);
        standIn.LocalRotation = Angles.Turn(0, 0, isRight ? LeftTurn : UpTurn);
    }

    /// <summary>Where it is on the window.</summary>
    private Vector2? FindCoveredArrow()
    {
        if (_arrow is not { IsWorking: true } || World.Views.Camera is not { } camera) return null;
        var seen = camera.ToScreen(_arrow.Centre);
        var margin = (standIn.Active ? WideMargin : Margin) * World.Input.Size.Y;
        var isCovered = seen.Z > 0 && seen.X > -margin && seen.Y > -margin && seen.X < Corner.X + margin && seen.Y < Corner.Y + margin;
        return isCovered ? new(seen.X, seen.Y) : null;
    }
}
