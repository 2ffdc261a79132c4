namespace Content.Sounds;

/// <summary>A sound that never ends, at its object. The mixer has few voices, so it takes one only while the ear is near.</summary>
public sealed class Murmur(AudioData loop) : Component
{
    private const float Every = 0.5f, Margin = 6; // seconds, and the metres that a galloping horse makes in them

    private SceneObject _voice = null!;

    protected override void OnCreated() => _voice = Object.Add(new SceneObject("Murmur").Off().With(new PlaySoundOnEnable { AudioData = loop }));

    protected override void OnEnabled() => Run(Listen());

    private IEnumerator<Wait> Listen()
    {
        while (true)
        {
            if (World.Views.Camera is { } ear) _voice.Active = Vector3.Distance(ear.Object.Position, Object.Position) < loop.MaxSoundDistance + Margin;
            yield return Wait.Seconds(Every);
        }
    }
}
