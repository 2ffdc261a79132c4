namespace GameModules.BreakableSystem;

/// <summary>
/// Who has stopped a step too early before what he means goes up to it by himself: soon if he was sent there and looks at it, and else after a while. In
/// the saddle his horse does, also a few steps to the rest of a heap, or where he has heard that they are missing and stays. Who has got off his horse for
/// it goes at once.
/// </summary>
internal sealed class LastStep(IPlayer player, BreakableItemDetector eyes, OwnSteps steps)
{
    private const float Pause = 0.7f, Advised = 5.2f; // seconds: by the latter he has heard how he would get to it
    private const float Reach = 2.6f, Most = 3.5f; // metres: to its edge, and to its middle
    private const float FewSteps = 6.5f; // metres from his horse, where he is shown how to get off

    private readonly Predicate<BreakableItem> _isAhead = item => item.IsAskedFor && eyes.IsAhead(item); // or each look would leave garbage
    private readonly List<Collider> _colliders = [];
    private double _came, _gotOff;
    private int _looks;
    private BreakableItem? _tried; // nothing came of it, until he is steered again
    private double _triedAt;

    /// <summary>He is in the midst of it, or has come here, has heard how he would get to it, and stays.</summary>
    private bool IsToGoOn => player.Intent.IsClearing
        || player.Intent is { HasComeToClear: true } or { HasComeHimself: true } && player.Intent.Stayed(_came) > Advised;

    private Vector3 Here => player.CurrentMoveController.Transform.Position;

    /// <summary>Asked in every frame in which nothing is in reach of him, or he moves.</summary>
    public void Consider()
    {
        if (player.Intent.GotOffAt > _gotOff) GoFromHorse();
        else if (!eyes.Stance.IsResting || player.IsInArea && !player.Intent.HasComeToClear)
        {
            _came = eyes.World.Clock.Time;
            _looks = 0;
        }
        else if (_looks == 0 && player.Intent.Stood(_came) > Pause) Look(_isAhead, Reach, Most);
        else if (_looks == 1 && player.Intent.HasComeToStay(isPlain: false, _came) && eyes.Stance.AreHandsFree) Look(static _ => true, Reach, Most);
        else if (_looks == 2 && eyes.Stance.IsMounted && IsToGoOn) Look(static _ => true, FewSteps, FewSteps);
    }

    /// <summary>Who stands on a mark may have got off for that. What is in his arms goes back to its shelf once he is there.</summary>
    private void GoFromHorse()
    {
        _gotOff = player.Intent.GotOffAt;
        if (player.Intent.IsInGreatMoment || player.Intent.SteeredAt > _gotOff || player.IsAtWork && !player.Intent.HasComeToClear) return;
        if ((player.Intent.Goal?.Find<BreakableItem>() ?? player.Intent.Heap?.NearestLeft(Here)) is { } item && IsMeant(item)) steps.TryGoTo(item, FewSteps);
    }

    private void Look(Predicate<BreakableItem> isSeen, float reach, float most)
    {
        _looks++;
        if (player.Intent.SteeredAt > _triedAt) _tried = null;
        if (Find(isSeen, reach) is { } item && steps.TryGoTo(item, most + eyes.Stance.Further)) (_tried, _triedAt) = (item, eyes.World.Clock.Time);
    }

    private BreakableItem? Find(Predicate<BreakableItem> isSeen, float reach)
    {
        BreakableItem? nearest = null;
        var least = float.MaxValue;
        eyes.World.Space.InSphere(Here, reach + eyes.Stance.Further, _colliders, BreakableLayers.Item);
        foreach (var collider in _colliders)
        {
            if (collider.Object.FindAbove<BreakableItem>() is not { IsInteractable: true } item || item == _tried || !IsMeant(item) || !isSeen(item)) continue;
            var distance = Vector3.DistanceSquared(item.Object.Position, Here);
            if (distance >= least) continue;
            nearest = item;
            least = distance;
        }
        return nearest;
    }

    /// <summary>Nobody leaves his load for what has only grown back.</summary>
    private bool IsMeant(BreakableItem item) =>
        player.Intent.IsMeant(item) && (eyes.Stance.AreHandsFree || item.Object.FindAbove<BreakableGroup>() is { IsRestored: false });
}
