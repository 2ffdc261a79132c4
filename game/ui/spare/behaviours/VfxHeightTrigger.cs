/// <summary>Splashes whenever something crosses a height, up or down.</summary>
internal sealed class VfxHeightTrigger : Component, IFrameStep
{
    private bool _isAbove;

    public SceneObject? Target { get; init; }
    public ParticleEmitter? Vfx { get; init; }
    public float ThresholdY { get; init; }

    /// <summary>The height at which the effect plays.</summary>
    public float GlobalY { get; init; }

    void IFrameStep.FrameStep(float seconds)
    {
        var place = (Target ?? Object).Position;
        if (_isAbove ? place.Y >= ThresholdY : place.Y <= ThresholdY) return;
        _isAbove = !_isAbove;
        var vfx = Vfx ?? Object.Get<ParticleEmitter>();
        vfx.Object.Position = place with { Y = GlobalY };
        vfx.Stop(clear: true);
        vfx.Play();
    }

    protected override void OnEnabled() => _isAbove = false;
}
