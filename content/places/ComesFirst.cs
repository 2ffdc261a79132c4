using Content.Manners;
using Content.Talkers;

namespace Content.Places;

/// <summary>
/// Where guests are served by hand, something else may have to come first: the place is broken, or its shelf lacks what they wait for. Whoever stands on
/// the mark and cannot work hears what that is, and where he finds it or that it is being brought. Who stays anywhere beside a broken place hears it as well.
/// </summary>
internal sealed class ComesFirst
{
    private readonly ActorInteractablePlace _place;
    private readonly WaitTimeInAreaInteractionBehavior _work;
    private readonly (ToolInteractionBehavior Step, Lack Lack)[] _repairs;
    private readonly (WaitItemInHolderInteractionBehavior Step, Lack Lack)[] _wishes;

    private ComesFirst(ActorInteractablePlace place, WaitTimeInAreaInteractionBehavior work)
    {
        _place = place;
        _work = work;
        _repairs = [.. place.Object.All<ToolInteractionBehavior>().Select(step => (step, new Lack(work, step.Filter)))];
        _wishes = [.. place.Object.All<WaitItemInHolderInteractionBehavior>().Select(step => (step, new Lack(work, step.ItemHolder.ItemFilter)))];
    }

    private string? Words
    {
        get
        {
            foreach (var (step, lack) in _repairs)
                if (step.IsBroken) return step.Worker == null ? lack.Words : null;
            if (_work.IsWorking) return null;
            foreach (var (step, lack) in _wishes)
                if (step.IsWaiting && _work.World.Find<Player>()?.ItemHolder.GetItemCount(step.ItemHolder.ItemFilter) == 0)
                    return _place.IsLeftTo<CarrierAssistant>() ? lack.Coming : lack.Words;
            return null;
        }
    }

    /// <summary>Nobody mends it, and the rider has brought nothing for that.</summary>
    private string? WhyBroken
    {
        get
        {
            foreach (var (step, lack) in _repairs)
                if (step is { IsBroken: true, Worker: null } && _work.World.Find<ToolAssistant>() == null
                    && _work.World.Find<Player>()?.ItemHolder.GetItemCount(step.Filter) == 0) return lack.Words;
            return null;
        }
    }

    public static void Tell(Site site)
    {
        if (site.Object.Find<ActorInteractablePlace>() is not { } place || HandWork.Of(place) is not { } work) return;
        var first = new ComesFirst(place, work);
        var spot = site.Object.AddChild("Comes first", site.Behind);
        spot.Add(new Remark(NearMark.Covering, () => first.Words) { IsTried = true });
        if (first._repairs.Length == 0) return;
        var broken = site.Object.AddChild("Broken");
        broken.Add(new Remark(Breakdown.WithinReach, () => first.WhyBroken) { IsTried = true });
    }
}
