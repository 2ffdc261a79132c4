/*
 * Blends a view's flash colour to a given colour and back as one tween sequence, where a new flick
 * stops the one before.
 */
namespace GameModules.BreakableSystem;

/// <summary>Lets a thing glow in a colour for a moment.</summary>
internal sealed class ShaderColorChanger : Component
{
    /// <summary>
    /// The share of the time spent on brightening: of 1 second, 0.3 go up and 0.7 back.
    /// </summary>
    private const float Rise = 0.3f;

    private Color _rest;
    private Tween _flick;

    public required View MeshRenderer { get; init; }

    public void PlayFlick(float duration, Color color)
    {
        if (!IsWorking) return;
        _flick.Stop();
        _flick = World.Tweens.Sequence().Append(GlowTo(color, duration * Rise)).Append(GlowTo(_rest, duration * (1 - Rise))).Tween.TiedTo(Object);
    }

    /// <summary>
    /// Taken once at the start, so a flick that interrupts another still returns to the true
    /// resting colour.
    /// </summary>
    protected override void OnCreated() => _rest = MeshRenderer.Flash;

    private Tween GlowTo(Color color, float seconds) =>
        World.Tweens.To(MeshRenderer, static view => view.Flash, static (view, value) => view.Flash = value, color, seconds);
}
