using Content.Sounds;

namespace Content.Templates;

/// <summary>Rockets over a place, for as long as it is seen: a shower of them at first, and then one now and then.</summary>
internal sealed class Fireworks(Mesh burst, GameSounds sounds) : Component, IFrameStep
{
    private const int Shower = 16;
    private const float ShowerGap = 0.45f, Gap = 1.3f;

    /// <summary>The camera looks down, so they burst low, and in front of the place.</summary>
    private static readonly Vector3 Sky = new(0, 4.2f, -5), Spread = new(4.6f, 0.5f, 2.5f);
    private static readonly uint[] Colors = [0xFFB030, 0xFF3C80, 0x30C8FF, 0x9A58FF, 0x60FF60];

    private readonly AudioData _bang = sounds.World("firework");
    private Rocket[] _rockets = [];
    private IAudioService _audio = null!;
    private float _wait;
    private int _fired;

    protected override void OnCreated() => _rockets = [.. Colors.Select(color => Object.AddChild("Rocket").Add(new Rocket(burst, Color.Hex(color))))];

    void IFrameStep.FrameStep(float seconds)
    {
        if ((_wait -= seconds) > 0 || !World.Views.IsSeen(Object.Position, margin: 0.1f)) return;
        var rocket = _rockets[_fired++ % _rockets.Length];
        var aside = FindAside();
        if (BeforeRider.Is(World, Object.ToWorld(Sky + Spread * aside), Rocket.Radius)) return; // the next one goes elsewhere
        rocket.Burst(Sky + Spread * aside);
        _audio.Play(_bang, rocket.Object.Position);
        _wait = _fired < Shower ? ShowerGap : Gap * (1 + 0.5f * aside.Y);
    }

    /// <summary>Never twice at one spot.</summary>
    private Vector3 FindAside() => new(MathF.Sin(_fired * 2.4f), MathF.Sin(_fired * 1.1f), MathF.Cos(_fired * 3.7f));

    [Inject]
    private void Construct(IAudioService audio) => _audio = audio;
}
