/*
 * Has a friendly figure wave, with a sound, at a rider who stands idle beside it. Watch looks
 * every 0.3 seconds and passes over a rider who has only just stopped or is at work.
 */
using Content.Sounds;
using Content.Templates;

namespace Content.Talkers;

/// <summary>Where the rider stops for no work, the nearest friendly soul says hello.</summary>
internal sealed class Hellos : Component
{
    private const float Every = 0.3f, Pause = 4; // seconds
    private const float Near = 1.8f; // metres

    private readonly AudioData _hello;
    private readonly Predicate<Friendly> _wouldWave;
    private Intent _rider = null!;
    private IAudioService _audio = null!;

    public Hellos(GameSounds sounds)
    {
        _hello = sounds.World("visitor-hello");
        // The rider is not injected yet at this point; the predicate reads the field only when
        // Watch searches with it.
        _wouldWave = one => one.WouldWave && Vector3.Distance(one.Object.Position, _rider.Here) < Near;
    }

    protected override void OnStarted() => Run(Watch());

    [Inject]
    private void Construct(Intent rider, IAudioService audio)
    {
        _rider = rider;
        _audio = audio;
    }

    private IEnumerator<Wait> Watch()
    {
        while (true)
        {
            yield return Wait.Seconds(Every);
            if (_rider.Stood() < Every || _rider.IsAtWork || World.Find(_wouldWave) is not { } friend) continue;
            friend.Wave();
            _audio.Play(_hello, friend.Object.Position, maxCounts: 1);
            // With the wait at the top of the loop, the next hello comes after 4.3 seconds at the
            // earliest.
            yield return Wait.Seconds(Pause);
        }
    }
}
