using Content.Interface;
using Content.Talkers;

namespace Content.Places;

/// <summary>
/// Guests go from place to place, so nobody comes here while they all wait to be served at the one before. Whoever wonders about the empty place
/// hears where they are.
/// </summary>
internal static class HeldUpBefore
{
    private const float InFront = 4, Patience = 2.5f; // metres and seconds: who has just filled a shelf stays for a moment to see it used

    /// <param name="site">Where guests queue.</param>
    /// <param name="before">The places that lead here. Of them only those count where somebody has to serve.</param>
    public static void Tell(Site site, IEnumerable<Site> before)
    {
        Origin[] served = [.. before.Where(static one => one.Object.Find<WorkSpot>() != null).Select(static one => new Origin(one))];
        if (served.Length == 0) return;
        var queue = site.Object.Get<ActorInteractablePlace>().ActorHolder;
        site.Object.AddChild("Awaits guests").Add(new Remark(InFront, Words, patience: static () => Patience));

        string? Words()
        {
            if (queue.GetFreeSlotsAmount() < queue.Slots.Count) return null;
            string? words = null;
            foreach (var one in served)
                if (one.IsAnswered) return null;
                else if (one.IsAwaited) words ??= one.Words;
            return words;
        }
    }

    /// <summary>Where guests come from. It is asked again and again while he waits, so it takes no memory.</summary>
    private sealed class Origin(Site site)
    {
        private readonly Predicate<IHelper> _serves = helper => helper.Serves(site.Object.Get<WorkSpot>().Post);

        public string Words { get; } = $"My guests still wait at the {site.Row.Emblem.Inline} for somebody to serve them.";

        /// <summary>Somebody serves there, or is hired to.</summary>
        public bool IsAnswered => Works.Exists(static work => work.Worker != null) || site.Object.World.Find(_serves) != null;

        public bool IsAwaited => Works.Exists(static work => work.IsWorking);

        private List<WaitTimeInAreaInteractionBehavior> Works => field ??= site.Object.All<WaitTimeInAreaInteractionBehavior>();
    }
}
