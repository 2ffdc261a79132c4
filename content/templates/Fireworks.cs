using Content.Sounds;

namespace Content.Templates;

/// <summary>Rockets over a place, for as long as they are seen: a shower of them at first, and then one now and then.</summary>
internal sealed class Fireworks(Mesh burst, GameSounds sounds) : Component, IFrameStep
{
    private const int Shower = 16;
    private const float ShowerGap = 0.45f, Gap = 1.3f;
    private const float Heart = 1; // metres: a few rays may end before a guest

    private static readonly uint[] Colors = [0xFFB030, 0xFF3C80, 0x30C8FF, 0x9A58FF, 0x60FF60];

    private readonly AudioData _bang = sounds.World("firework");
    private Rocket[] _rockets = [];
    private IAudioService _audio = null!;
    private float _wait;
    private int _fired;

    /// <summary>The camera looks down, so they burst low, and in front of the place.</summary>
    public Vector3 Sky { get; init; } = new(0, 4.2f, -5);

    /// <summary>So far from there, at most.</summary>
    public Vector3 Spread { get; init; } = new(4.6f, 0.5f, 2.5f);

    /// <summary>They burst beside each of its children, and never before one.</summary>
    public SceneObject? Guests { get; init; }

    protected override void OnCreated() => _rockets = [.. Colors.Select(color => Object.AddChild("Rocket").Add(new Rocket(burst, Color.Hex(color))))];

    void IFrameStep.FrameStep(float seconds)
    {
        if ((_wait -= seconds) > 0) return;
        var rocket = _rockets[_fired++ % _rockets.Length];
        var aside = FindAside();
        var spot = Object.ToWorld(Sky + Spread * aside);
        if (!World.Views.IsSeen(spot, margin: 0) || HidesSomebody(spot)) return; // the next one goes elsewhere
        rocket.Burst(Sky + Spread * aside);
        _audio.Play(_bang, rocket.Object.Position);
        _wait = _fired < Shower ? ShowerGap : Gap * (1 + 0.5f * aside.Y);
    }

    /// <summary>Never twice at one spot.</summary>
    private Vector3 FindAside() => new(MathF.Sin(_fired * 2.4f), MathF.Sin(_fired * 1.1f), MathF.Cos(_fired * 3.7f));

    private bool HidesSomebody(Vector3 spot)
    {
        if (BeforeRider.Is(World, spot, Rocket.Radius)) return true;
        for (var i = 0; i < Guests?.Children.Count; i++)
            if (BeforeRider.Is(World, spot, Heart, Guests.Children[i].Position + Vector3.UnitY)) return true;
        return false;
    }

    [Inject]
    private void Construct(IAudioService audio) => _audio = audio;
}
