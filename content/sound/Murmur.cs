namespace Content.Sounds;

/// <summary>
/// A sound that never ends, at its object. It is loudest in the middle of the picture, and not below the camera, which stands far behind that.
/// The mixer has few voices, so it takes one only while it is near.
/// </summary>
public sealed class Murmur(AudioData loop) : Component
{
    private const float Every = 0.5f, Margin = 6; // seconds, and the metres that a galloping horse makes in them
    private const float Below = 6; // so far below the ear it passes, and does not leap from one side to the other
    private const float FlattestLook = 0.3f;

    private IAudioService _audio = null!;
    private SceneObject _voice = null!;

    protected override void OnCreated() => _voice = Object.Add(new SceneObject("Murmur").Off());

    protected override void OnEnabled() => Run(Listen());

    protected override void OnDisabled() => _voice.Active = false;

    [Inject]
    private void Construct(IAudioService audio) => _audio = audio;

    private IEnumerator<Wait> Listen()
    {
        while (true)
        {
            if (World.Views.Camera is { } camera) Follow(camera.Object);
            yield return _voice.Active ? Wait.Frame : Wait.Seconds(Every);
        }
    }

    private void Follow(SceneObject ear)
    {
        var toGround = (ear.Position.Y - Object.Position.Y) / MathF.Max(-ear.Forward.Y, FlattestLook);
        var fromMiddle = (Object.Position - (ear.Position + ear.Forward * toGround)).WithY(-Below);
        var wasNear = _voice.Active;
        _voice.Position = ear.Position + fromMiddle;
        _voice.Active = fromMiddle.Length() < loop.MaxSoundDistance + Margin;
        if (_voice.Active && !wasNear) _audio.Play(loop, soundOwner: _voice);
    }
}
