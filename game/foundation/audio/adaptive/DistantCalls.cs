namespace GameCore.Gameplay.Audio;

/// <summary>Now and then something is heard from afar, each time from another side.</summary>
public sealed class DistantCalls : Component
{
    private IAudioService _audioService = null!;
    private Mixer _mixer = null!;

    public required AudioDataList Calls { get; init; }

    /// <summary>The shortest and the longest silence between two of them, in seconds.</summary>
    public Vector2 Pause { get; init; } = new(14, 40);

    public float Distance { get; init; } = 30;

    [Inject]
    private void Construct(IAudioService audioService, Mixer mixer)
    {
        _audioService = audioService;
        _mixer = mixer;
    }

    protected override void OnStarted() => Run(Call());

    private IEnumerator<Wait> Call()
    {
        while (true)
        {
            yield return Wait.Seconds(Pause.GetRandom(World.LookChance));
            if (Calls.GetRandom(World.LookChance) is not { } call) continue;
            var side = Angles.Along(World.LookChance.NextSingle() * Angles.PerTurn);
            _audioService.Play(call, _mixer.Ear + side * Distance);
        }
    }
}
