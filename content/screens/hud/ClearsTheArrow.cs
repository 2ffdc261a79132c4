using Content.Templates;

namespace Content.Screens;

/// <summary>Turns its panel to glass for as long as the arrow in the world would lie under it. A new mission stays just solid enough to be read.</summary>
public sealed class ClearsTheArrow(TaskUI mission) : Component, ILateStep
{
    private const float Glass = 0.28f, Milky = 0.66f, Seconds = 0.2f, ReadingTime = 3.5f;
    private const float Margin = 0.05f; // of the window's height: the arrow's own size, and its hop

    private Group _group = null!;
    private ShyArrow? _arrow;
    private string? _words;
    private float _shownFor;

    void ILateStep.LateStep(float seconds)
    {
        if (_words != mission.Description.Value) (_words, _shownFor) = (mission.Description.Value, 0);
        _shownFor += seconds;
        var wanted = !CoversArrow() ? 1 : _shownFor > ReadingTime ? Glass : Milky;
        _group.Opacity = _group.Opacity.Toward(wanted, seconds / Seconds);
    }

    protected override void OnCreated() => _group = Object.Add(new Group());

    protected override void OnStarted() => _arrow = World.Scenes.Current?.Root.FindBelow<ShyArrow>();

    private bool CoversArrow()
    {
        if (_arrow is not { IsWorking: true } || World.Views.Camera is not { } camera) return false;
        var (spot, panel, margin) = (camera.ToScreen(_arrow.Centre), Object.Rectangle.OnWindow, Margin * World.Input.Size.Y);
        var away = Vector2.Abs(new Vector2(spot.X, spot.Y) - panel.Middle);
        return spot.Z > 0 && away.X < panel.Width / 2 + margin && away.Y < panel.Height / 2 + margin;
    }
}
