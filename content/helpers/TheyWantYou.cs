using Content.Places;
using Content.Tables;

namespace Content.Helpers;

/// <summary>
/// Beside the places that he looks after there is one like them at which guests wait for the player himself. Who sees a helper rest while they wait
/// would take him for lazy. Once is enough: then one knows it, and nobody is told to go where he is about to go.
/// </summary>
internal sealed class TheyWantYou : Excuse
{
    private const float Beside = 5; // metres

    private readonly SceneObject _other;
    private readonly ItemTransferMediator[] _shelves;
    private readonly Predicate<ItemTransferMediator> _isBrought;
    private readonly RegistrationSpot[] _served;
    private readonly WaitItemInHolderInteractionBehavior[] _wishes;
    private readonly WaitTimeInAreaInteractionBehavior[] _works;

    /// <param name="other">That place.</param>
    /// <param name="served">Where he serves himself.</param>
    private TheyWantYou(Site other, RegistrationSpot[] served)
    {
        _served = served;
        _other = other.Object;
        _shelves = [.. other.Object.All<ItemTransferMediator>()];
        _isBrought = shelf => Rider.IsOfUse(shelf);
        _wishes = [.. other.Object.All<WaitItemInHolderInteractionBehavior>().Where(wish => other.IsBroughtByPlayer(Wanted(wish)))];
        var works = other.Object.All<WaitTimeInAreaInteractionBehavior>().Where(static work => work is not ToolInteractionBehavior);
        _works = other.IsServedByPlayer ? [.. works] : [];
    }

    protected override float Silence => float.PositiveInfinity;

    protected override bool Holds => IsIdle && !IsRiderOnHisWay
        && (Array.Exists(_wishes, static wish => wish.IsWaiting) || Array.Exists(_works, static work => work is { IsWorking: true, Worker: null }));

    private bool IsIdle => Object.Find<CarrierAssistant>() is null or { TargetHolder: null }
        && !Array.Exists(_served, static spot => spot.InteractableArea.IsInteractionEnabled);

    /// <summary>He carries what is wanted there, or the arrow leads him there.</summary>
    private bool IsRiderOnHisWay => Array.Exists(_shelves, _isBrought) || Rider.Goal is { } goal && Vector3.Distance(goal.Position, _other.Position) < Beside;

    /// <summary>One for each place that is like those of a helper.</summary>
    public static IEnumerable<TheyWantYou> Around(Job job, params RegistrationSpot[] served) =>
        from other in job.LeftToPlayer
        select new TheyWantYou(other, served) { Words = HelperWords.TheyWantYou(other.Row.Called) };

    private static WareRow Wanted(WaitItemInHolderInteractionBehavior wish) => WareRow.Find(wish.ItemHolder.ItemFilter.Filters[0].UniqueID)!;
}
