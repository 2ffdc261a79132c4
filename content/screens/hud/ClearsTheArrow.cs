using Content.Templates;

namespace Content.Screens;

/// <summary>
/// For as long as the arrow in the world would lie under its panel, a picture stands in for it on top, and the panel turns to glass
/// so that the goal is seen. A new mission stays just solid enough to be read.
/// </summary>
public sealed class ClearsTheArrow(TaskUI mission, SceneObject standIn) : Component, ILateStep
{
    private const float Glass = 0.28f, Milky = 0.66f, Seconds = 0.2f, ReadingTime = 3.5f;
    private const float Margin = 0.05f; // of the window's height: the arrow's own size, and its hop
    private const float WideMargin = 0.09f; // for letting go, or the two would take turns with each hop

    private Group _group = null!;
    private ShyArrow? _arrow;
    private string? _words;
    private float _shownFor;

    void ILateStep.LateStep(float seconds)
    {
        if (_words != mission.Description.Value)
        {
            _words = mission.Description.Value;
            _shownFor = 0;
        }
        _shownFor += seconds;
        var covered = FindCoveredArrow();
        var wanted = covered == null ? 1 : _shownFor > ReadingTime ? Glass : Milky;
        _group.Opacity = _group.Opacity.Toward(wanted, seconds / Seconds);
        StandIn(covered);
    }

    protected override void OnCreated() => _group = Object.Add(new Group());

    protected override void OnStarted() => _arrow = World.Scenes.Current?.Root.FindBelow<ShyArrow>();

    protected override void OnDisabled() => StandIn(null);

    private void StandIn(Vector2? pixel)
    {
        _arrow?.HasStandIn = pixel != null;
        standIn.Active = pixel != null;
        if (pixel is { } spot) standIn.Rectangle.Position = standIn.Rectangle.Parent!.FromWindow(spot);
    }

    /// <summary>Where it is on the window.</summary>
    private Vector2? FindCoveredArrow()
    {
        if (_arrow is not { IsWorking: true } || World.Views.Camera is not { } camera) return null;
        var seen = camera.ToScreen(_arrow.Centre);
        var panel = Object.Rectangle.OnWindow;
        var margin = (standIn.Active ? WideMargin : Margin) * World.Input.Size.Y;
        var spot = new Vector2(seen.X, seen.Y);
        var away = Vector2.Abs(spot - panel.Middle);
        return seen.Z > 0 && away.X < panel.Width / 2 + margin && away.Y < panel.Height / 2 + margin ? spot : null;
    }
}
