using Content.Talkers;

namespace Content.Helpers;

/// <summary>
/// Why a helper stands about. He says that to a rider who comes near, for as long as it is so, but not at a feast. One speaks after the other.
/// </summary>
internal abstract class Excuse : Component
{
    private const float Earshot = 5; // metres
    private const float Look = 0.5f, Reading = 5; // seconds

    private static readonly Predicate<Excuse> _isRead = static one => one.World.Clock.Time < one._isReadUntil;
    private static readonly Predicate<Feast> _isAttended = static feast => feast.HasRider;

    private Intent? _rider;
    private List<Excuse>? _all; // that he may have
    private double _isReadUntil;

    public required string[] Words { get; init; }

    /// <summary>Seconds for which it has to be so, with the rider near, before he says it.</summary>
    protected virtual float Patience => 0;

    /// <summary>And until he says it again.</summary>
    protected virtual float Silence => 120;

    protected abstract bool Holds { get; }

    /// <summary>Whoever hears him.</summary>
    protected Intent Rider => _rider!;

    /// <summary>He has come for nothing else, and says nothing himself.</summary>
    protected bool IsHeard => !Rider.HasErrand && World.Find<OwnWords>() is not { IsSilent: false };

    /// <summary>One of another kind holds now.</summary>
    protected bool HasOther
    {
        get
        {
            foreach (var one in _all ??= Object.All<Excuse>())
                if (one.GetType() != GetType() && one.Holds) return true;
            return false;
        }
    }

    protected override void OnStarted()
    {
        if (_rider == null) return;
        var bubble = Bubble.Over(Object, Reading, Words);
        bubble.SpeechText.Object.Name = GetType().Name; // for plays
        Run(Watch(_rider, bubble));
    }

    [Inject]
    private void Construct(Intent? rider = null) => _rider = rider;

    private IEnumerator<Wait> Watch(Intent rider, SpeechBubbleWUI bubble)
    {
        for (var held = 0f; ; held += Look)
        {
            yield return Wait.Seconds(Look);
            if (Vector3.Distance(rider.Here, Object.Position) > Earshot || !Holds || World.Find(_isAttended) != null) held = 0;
            else if (held >= Patience && World.Find(_isRead) == null)
            {
                _isReadUntil = World.Clock.Time + Reading;
                bubble.Show();
                yield return Wait.Seconds(Silence);
            }
        }
    }
}
