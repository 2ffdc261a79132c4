/// <summary>Drives one setting of several effects; turned off, they let nothing more out in the end.</summary>
public sealed class CurveParticlesFloatTween : CurveValueTween
{
    /// <summary>
    /// Taken from the first effect alone, but written to all of them on restore.
    /// </summary>
    private float _startValue;

    public required ParticleEmitter[] ParticleSystem { get; init; }
    public ParticleFloatProperty Property { get; init; } = ParticleFloatProperty.EmissionRate;
    public float ToValue { get; init; } = 1;

    /// <summary>Only starts them.</summary>
    public bool PlayOnly { get; init; }

    protected override void Record() => _startValue = ParticleSystem is [var first, ..] ? Read(first) : 0;

    protected override void Restore() => Write(_startValue);

    protected override void Prepare()
    {
        // Effects that already emit are left alone, so playing again does not start them afresh.
        foreach (var effect in ParticleSystem)
            if (!effect.IsEmitting) effect.Play();
    }

    protected override Tween Change()
    {
        // Prepare has already started the effects. The empty tween gives OnPlay something to delay
        // and to hang the callback on, and an empty array never reaches the index below.
        if (PlayOnly || ParticleSystem.Length == 0) return World.Tweens.Call(0, static () => { });
        var isEnding = Property == ParticleFloatProperty.TurnOff;
        // All effects follow one number that begins at the first one's value: with rates of 10 and
        // 40 and a target of 20, both run from 10 to 20. Turning off ignores ToValue and goes to
        // 0.
        var tween = Shaped(World.Tweens.Number(Read(ParticleSystem[0]), isEnding ? 0 : ToValue, Duration, Write).TiedTo(Object));
        return isEnding ? tween.OnComplete(StopAll) : tween;
    }

    /// <summary>
    /// Speed and size are read by their Y alone, while Write builds the whole setting from one
    /// number. EmissionRate and TurnOff both fall to the last case, the rate.
    /// </summary>
    private float Read(ParticleEmitter effect) => Property switch
    {
        ParticleFloatProperty.StartSpeed => effect.Look.Speed.Y,
        ParticleFloatProperty.StartSize => effect.Look.Size.Y,
        ParticleFloatProperty.StartAlpha => effect.StartColor.A,
        ParticleFloatProperty.SimulationSpeed => 1,
        _ => effect.Rate,
    };

    private void Write(float value)
    {
        foreach (var effect in ParticleSystem)
        {
            // An effect can be gone before a later step or the restore; the others still get their
            // value.
            if (!effect.IsAlive()) continue;
            switch (Property)
            {
                case ParticleFloatProperty.StartSpeed: effect.Look = effect.Look with { Speed = new(value) }; break;
                case ParticleFloatProperty.StartSize: effect.Look = effect.Look with { Size = new(value) }; break;
                case ParticleFloatProperty.StartAlpha: effect.StartColor = effect.StartColor.WithOpacity(value); break;
                case ParticleFloatProperty.EmissionRate or ParticleFloatProperty.TurnOff: effect.Rate = value; break;
            }
        }
    }

    private void StopAll()
    {
        foreach (var effect in ParticleSystem)
            if (effect.IsAlive()) effect.Stop();
    }
}
