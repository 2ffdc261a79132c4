/*
 * Plays one burst by growing, sinking and fading a mesh over 1.3 seconds. Burst sets the place and
 * resets the age, and FrameStep then carries the age to its end. OnCreated has to come before
 * Burst, since it makes the flash.
 */
using Content.Art.Effects;

namespace Content.Templates;

/// <summary>The burst of one rocket: rays that shoot out, sink and fade, with a flash and glitter. It can burst again and again.</summary>
internal sealed class Rocket(Mesh rays, Color color) : Component, IFrameStep
{
    /// <summary>
    /// Fireworks also keeps bursts this far from before the rider.
    /// </summary>
    public const float Radius = 1.7f;

    private const float Seconds = 1.3f, Sinking = 0.5f;

    private View _rays = null!;
    private ParticleEmitter _flash = null!;
    /// <summary>
    /// Starts at the end, so nothing shows before the first Burst.
    /// </summary>
    private float _age = Seconds;

    public void Burst(Vector3 at)
    {
        Object.LocalPosition = at;
        _age = 0;
        _flash.Play();
    }

    protected override void OnCreated()
    {
        _rays = Object.AddChild("Rays").Off().Add(new View(rays) { Tint = color, CastsShadow = false });
        _flash = Object.AddChild("Flash").Add(new ParticleEmitter(PartyEffects.Flash with { Color = color.WithOpacity(0.8f) }));
        _flash.Object.AddChild("Glitter").Add(new ParticleEmitter(PartyEffects.Glitter));
    }

    void IFrameStep.FrameStep(float seconds)
    {
        _rays.Object.Active = _age < Seconds;
        if (_age >= Seconds) return;
        var share = MathF.Min((_age += seconds) / Seconds, 1);
        // Quick at first: from 0.05 of the radius to 0.99 at half time.
        _rays.Object.LocalScale = new(Radius * (1.05f - MathF.Pow(1 - share, 4)));
        _rays.Object.LocalPosition = -Vector3.UnitY * Sinking * share * share;
        // Full until 0.6 of the time, then down to 0.
        _rays.Opacity = MathF.Min(1, 2.5f * (1 - share));
    }
}
