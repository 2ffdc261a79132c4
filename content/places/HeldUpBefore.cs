using Content.Talkers;

namespace Content.Places;

/// <summary>
/// Guests go from place to place, so nobody comes here while they all wait to be served at the one before. Whoever wonders about the empty place
/// hears where they are. On the mark from which he would serve them he hears it also if none are on their way.
/// </summary>
internal static class HeldUpBefore
{
    private const float InFront = 4; // metres

    /// <param name="site">Where guests queue.</param>
    /// <param name="before">The places that lead here. Of them only those count where somebody has to serve.</param>
    public static void Tell(Site site, IEnumerable<Site> before)
    {
        Origin[] served = [.. before.Where(static one => one.Object.Find<WorkSpot>() != null).Select(static one => new Origin(one))];
        var place = site.Object.Get<ActorInteractablePlace>();
        var queue = place.ActorHolder;
        var work = HandWork.Of(place);
        if (served.Length == 0 && work == null) return;
        var servedAt = double.NegativeInfinity;
        work?.OnWorkDone += () => servedAt = place.World.Clock.Time;
        site.Object.AddChild("Awaits guests").Add(new Remark(InFront, Words));

        string? Words()
        {
            if (queue.GetFreeSlotsAmount() < queue.Slots.Count) return null;
            string? words = null;
            foreach (var one in served)
                if (one.IsAnswered) return Nobody();
                else if (one.IsAwaited) words ??= one.Words;
            return words ?? Nobody();
        }

        // Who has just served somebody there waits for the next.
        string? Nobody() => work != null && !HandWork.IsLeftToHelpers(place, work) && place.World.Find<Intent>() is { } rider
            && Vector3.Distance(rider.Here, work.Post.Position) < NearMark.Covering && rider.HasSteppedSince(servedAt) ? "Nobody waits here just now." : null;
    }

    /// <summary>Where guests come from. It is asked again and again while he waits, so it takes no memory.</summary>
    private sealed class Origin(Site site)
    {
        private readonly Predicate<IHelper> _serves = helper => helper.Serves(site.Object.Get<WorkSpot>().Post);

        public string Words { get; } = $"My guests still wait at the {site.Row.Called} for somebody to serve them.";

        /// <summary>Somebody serves there, or is hired to.</summary>
        public bool IsAnswered => Works.Exists(static work => work.Worker != null) || site.Object.World.Find(_serves) != null;

        public bool IsAwaited => Works.Exists(static work => work.IsWorking);

        private List<WaitTimeInAreaInteractionBehavior> Works => field ??= site.Object.All<WaitTimeInAreaInteractionBehavior>();
    }
}
