/*
 * Tweens the start colour of a group of particle emitters towards an enabled or a disabled colour.
 * Enable, Disable and SetActive all lead to Fade, which stops the running tween, notes where each
 * emitter stands and starts a new tween that calls Blend with a share from 0 to 1. The colour
 * arrays run parallel to ParticleSystems, index by index.
 */
namespace KestrumTemplates.RvPlacements;

/// <summary>Fades effects in and out by the colour of what they let out.</summary>
public sealed class ParticleSystemsToggleWithColorFade : Component
{
    private Color[] _originalColors = [], _startColors = [];
    private Tween _tween;
    private Action<float>? _blend;
    private bool _isFadingIn;

    public required ParticleEmitter[] ParticleSystems { get; init; }
    public float Duration { get; init; } = 0.3f;
    public Curve Curve { get; init; } = Curve.Line();

    /// <summary>Each effect keeps its own colour.</summary>
    public bool UseAlphaOnly { get; init; }
    public float EnabledAlpha { get; init; } = 1;
    public float DisabledAlpha { get; init; }

    public Color EnabledColor { get; init; } = Color.White;
    public Color DisabledColor { get; init; } = Color.Clear;
    public bool ToggleEmission { get; init; } = true;

    public void Enable() => Fade(true);

    public void Disable() => Fade(false);

    public void SetActive(bool isOn) => Fade(isOn);

    /// <summary>
    /// Called in the middle of a fade, this would take half-faded colours for the originals that
    /// UseAlphaOnly builds on.
    /// </summary>
    public void CacheOriginalColors()
    {
        _originalColors = [.. ParticleSystems.Select(effect => effect.StartColor)];
        Array.Resize(ref _startColors, _originalColors.Length);
    }

    public void Fade(bool enable)
    {
        if (ParticleSystems.Length == 0) return;
        _tween.Stop();
        if (_originalColors.Length == 0) CacheOriginalColors();
        _isFadingIn = enable;
        for (var i = 0; i < ParticleSystems.Length; i++)
        {
            // Starting from the present colour lets a fade turn round without a jump: at share 0
            // Blend gives just this colour, even if the last fade got only halfway.
            _startColors[i] = ParticleSystems[i].StartColor;
            if (enable && ParticleSystems[i].IsAlive()) ParticleSystems[i].Play();
        }
        _tween = World.Tweens.Number(0, 1, Duration, _blend ??= Blend).With(Curve).TiedTo(Object);
        // Emission ends only once the fade-out has run its course, so the effect dims before it
        // stops.
        if (!enable && ToggleEmission) _tween.OnComplete(this, static toggle => toggle.StopAll());
    }

    protected override void OnCreated() => CacheOriginalColors();

    private void Blend(float share)
    {
        for (var i = 0; i < ParticleSystems.Length; i++)
            if (ParticleSystems[i].IsAlive()) ParticleSystems[i].StartColor = Color.Mix(_startColors[i], TargetColor(i, _isFadingIn), share);
    }

    private Color TargetColor(int index, bool enable) => UseAlphaOnly
        ? _originalColors[index].WithOpacity(enable ? EnabledAlpha : DisabledAlpha)
        : enable ? EnabledColor : DisabledColor;

    private void StopAll()
    {
        foreach (var effect in ParticleSystems)
            if (effect.IsAlive()) effect.Stop();
    }
}
