namespace Engine;

/// <summary>The listener: hears the world from its object, turned the way that it looks.</summary>
public sealed class Ear : Component, ILateStep
{
    private Mixer _mixer = null!;

    [Inject]
    private void Construct(Mixer mixer) => _mixer = mixer;

    public void LateStep(float seconds)
    {
        _mixer.Ear = Object.Position;
        _mixer.Heading = float.DegreesToRadians(Object.Yaw);
    }
}
