namespace Content.Interface;

/// <summary>What floats in the world is gone before it slides under a counter or a button.</summary>
internal sealed class KeepsOffHud : Component, ILateStep
{
    private const float Seconds = 0.15f;
    private const float Room = 12; // pixels

    private Canvas _canvas = null!;

    void ILateStep.LateStep(float seconds) =>
        _canvas.Opacity = _canvas.Opacity.Toward(World.Find<HudEdges>()?.Touches(OnWindow()) == true ? 0 : 1, seconds / Seconds);

    protected override void OnCreated() => _canvas = Object.Get<Canvas>();

    private Rect OnWindow()
    {
        if (World.Views.Camera is not { } camera) return default;
        var half = _canvas.Rectangle.Size / 2 * Object.Scale.X;
        var middle = camera.ToScreen(Object.Position);
        var corner = camera.ToScreen(Object.Position + Vector3.Transform(new(half, 0), camera.Object.Rotation));
        return Rect.Around(new(middle.X, middle.Y), 2 * MathF.Abs(corner.X - middle.X), 2 * MathF.Abs(corner.Y - middle.Y)).Grow(Room);
    }
}
