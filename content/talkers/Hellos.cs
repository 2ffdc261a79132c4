using Content.Sounds;
using Content.Templates;

namespace Content.Talkers;

/// <summary>Where the rider stops for no work, the nearest friendly soul says hello.</summary>
internal sealed class Hellos : Component
{
    private const float Every = 0.3f, Pause = 4; // seconds
    private const float Step = 0.1f, Near = 1.8f; // metres

    private readonly AudioData _hello;
    private readonly Predicate<Friendly> _wouldWave;
    private IPlayer _player = null!;
    private IAudioService _audio = null!;

    public Hellos(GameSounds sounds)
    {
        _hello = sounds.World("visitor-hello");
        _wouldWave = one => one.WouldWave && Vector3.Distance(one.Object.Position, Rider) < Near;
    }

    private Vector3 Rider => _player.CurrentMoveController.Transform.Position;

    protected override void OnStarted() => Run(Watch());

    [Inject]
    private void Construct(IPlayer player, IAudioService audio)
    {
        _player = player;
        _audio = audio;
    }

    private IEnumerator<Wait> Watch()
    {
        for (var last = Rider; ; last = Rider)
        {
            yield return Wait.Seconds(Every);
            if (Vector3.Distance(Rider, last) > Step || _player.IsAtWork || World.Find(_wouldWave) is not { } friend) continue;
            friend.Wave();
            _audio.Play(_hello, friend.Object.Position, maxCounts: 1);
            yield return Wait.Seconds(Pause);
        }
    }
}
