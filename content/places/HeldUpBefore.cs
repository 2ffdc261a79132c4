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
        Site[] served = [.. before.Where(static one => one.Object.Find<WorkSpot>() != null)];
        if (served.Length == 0) return;
        var queue = site.Object.Get<ActorInteractablePlace>().ActorHolder;
        site.Object.AddChild("Awaits guests").Add(new Remark(InFront, Words, patience: static () => Patience));

        string? Words()
        {
            if (queue.GetFreeSlotsAmount() < queue.Slots.Count) return null;
            string? words = null;
            foreach (var one in served)
                if (IsAnswered(one)) return null;
                else if (one.Object.All<WaitTimeInAreaInteractionBehavior>().Exists(static work => work.IsWorking))
                    words ??= $"My guests still wait at the {one.Row.Emblem.Inline} for somebody to serve them.";
            return words;
        }
    }

    /// <summary>Somebody serves there, or is hired to.</summary>
    private static bool IsAnswered(Site site) =>
        site.Object.All<WaitTimeInAreaInteractionBehavior>().Exists(static work => work.Worker != null)
        || site.Object.World.Find<IHelper>(helper => helper.Serves(site.Object.Get<WorkSpot>().Post)) != null;
}
