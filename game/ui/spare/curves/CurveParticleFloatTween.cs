/*
 * Glides one setting of a single effect by way of Read and Write in ParticleFloats, and Restore
 * writes back what Record has read.
 */
namespace KestrumTemplates.RvPlacements;

/// <summary>Drives one setting of an effect.</summary>
internal sealed class CurveParticleFloatTween : CurveValueTween
{
    private float _startValue;

    public ParticleEmitter? ParticleSystem { get; init; }
    public ParticleFloatProperty Property { get; init; } = ParticleFloatProperty.EmissionRate;
    public float ToValue { get; init; } = 1;

    private ParticleEmitter Effect => ParticleSystem ?? Object.Get<ParticleEmitter>();

    protected override void Record() => _startValue = Effect.Read(Property);

    protected override void Restore() => Effect.Write(Property, _startValue);

    /// <summary>
    /// TurnOff ignores ToValue and ends at 0; as ParticleFloats treats it as the rate, the stream
    /// thins out.
    /// </summary>
    protected override Tween Change() =>
        Drive(() => Effect.Read(Property), value => Effect.Write(Property, value), Property == ParticleFloatProperty.TurnOff ? 0 : ToValue);
}
