/// <summary>Drives one setting of several effects; turned off, they let nothing more out in the end.</summary>
internal sealed class CurveParticlesFloatTween : CurveValueTween
{
    private float _startValue;

    public required ParticleEmitter[] ParticleSystem { get; init; }
    public ParticleFloatProperty Property { get; init; } = ParticleFloatProperty.EmissionRate;
    public float ToValue { get; init; } = 1;

    /// <summary>Only starts them.</summary>
    public bool PlayOnly { get; init; }

    protected override void Record() => _startValue = Read();

    /// <summary>
    /// Every living effect gets the one value that was read from the first.
    /// </summary>
    protected override void Restore() => Write(_startValue);

    protected override Tween Change()
    {
        // Nothing glides here: a call of zero seconds starts the effects, and their setting stays
        // as it is.
        if (PlayOnly) return World.Tweens.Call(0, PlayAll).InRealTime();
        // Effects start while the tween is being built, so that the driven setting can be seen
        // from the beginning.
        PlayAll();
        var isEnding = Property == ParticleFloatProperty.TurnOff;
        var tween = Drive(Read, Write, isEnding ? 0 : ToValue);
        // Stopping waits until the rate has glided to 0; done earlier, it would cut the glide
        // short.
        return isEnding ? tween.OnComplete(StopAll) : tween;
    }

    /// <summary>
    /// The first effect speaks for all. An empty array or a destroyed first effect gives 0.
    /// </summary>
    private float Read() => ParticleSystem is [var first, ..] && first.IsAlive() ? first.Read(Property) : 0;

    private void Write(float value)
    {
        foreach (var effect in ParticleSystem)
            if (effect.IsAlive()) effect.Write(Property, value);
    }

    private void PlayAll()
    {
        // One that already emits is left to go on.
        foreach (var effect in ParticleSystem)
            if (effect.IsAlive() && !effect.IsEmitting) effect.Play();
    }

    private void StopAll()
    {
        foreach (var effect in ParticleSystem)
            if (effect.IsAlive()) effect.Stop();
    }
}
