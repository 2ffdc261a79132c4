using Content.Talkers;

namespace Content.Helpers;

/// <summary>Why a helper stands about. He says that to a rider who comes near, for as long as it is so.</summary>
internal abstract class Excuse : Component
{
    private const float Earshot = 5; // metres
    private const float Look = 0.5f, Reading = 5, Silence = 45; // seconds

    private IPlayer _rider = null!;
    private List<Excuse>? _all; // that he may have
    private double _isReadUntil;

    public required string[] Words { get; init; }

    protected abstract bool Holds { get; }

    protected override void OnStarted()
    {
        var bubble = Bubble.Over(Object, Reading, Words);
        bubble.SpeechText.Object.Name = GetType().Name; // for plays
        Run(Watch(bubble));
    }

    [Inject]
    private void Construct(IPlayer rider) => _rider = rider;

    private IEnumerator<Wait> Watch(SpeechBubbleWUI bubble)
    {
        while (true)
        {
            yield return Wait.Seconds(Look);
            if (Vector3.Distance(_rider.CameraTarget.Position, Object.Position) > Earshot || !Holds || IsReadingOther()) continue;
            _isReadUntil = World.Clock.Time + Reading;
            bubble.Show();
            yield return Wait.Seconds(Silence);
        }
    }

    /// <summary>Nobody says two things at once.</summary>
    private bool IsReadingOther()
    {
        foreach (var one in _all ??= Object.All<Excuse>())
            if (World.Clock.Time < one._isReadUntil) return true;
        return false;
    }
}
