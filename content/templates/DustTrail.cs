namespace Content.Templates;

/// <summary>A rider who runs over dry ground for a while draws a trail of dust behind him, which soon settles.</summary>
internal sealed class DustTrail(Player rider, ParticleEmitter dust) : Component, IFrameStep
{
    private const float Fast = 0.9f, RunUp = 0.7f; // of his speed, and seconds

    private float _ranFor;

    private bool IsRunning => rider.CurrentMoveController == rider.MoveController && rider.MoveController.GetRelativeSpeed() > Fast;

    private bool IsDry => rider.FootstepController.CurrentSurface is "Earth" or "Sand";

    public void FrameStep(float seconds)
    {
        _ranFor = IsRunning ? _ranFor + seconds : 0;
        var isSeen = _ranFor > RunUp && IsDry;
        if (isSeen == dust.IsEmitting) return;
        if (isSeen) dust.Play();
        else dust.Stop();
    }
}
