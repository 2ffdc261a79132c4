using Content.Scenes;

namespace Content.Manners;

/// <summary>Who was sent elsewhere with what he carries only stops here on his way. It is taken from him if he stays.</summary>
/// <param name="here">Where he stops.</param>
/// <param name="shelf">What it would be taken for. Whatever else he was sent elsewhere with does not matter.</param>
internal sealed class SentElsewhere(InteractableArea here, IItemHolder shelf)
{
    private Predicate<ItemTransferMediator>? _isAskingForLoad;
    private Player? _rider;

    /// <summary>
    /// For how many seconds somebody stands there before anything is taken from him, whatever key he presses meanwhile: something may hold up his horse.
    /// </summary>
    public float Before(IInteractionEntity one) =>
        one is Player { Intent: var rider } && rider.WasPutAt(here) ? float.PositiveInfinity : Is(one) ? Intent.Unsure : 0;

    public bool Is(IInteractionEntity one)
    {
        _rider = one as Player;
        return _rider != null && !here.IsGoal() && here.World.Find(_isAskingForLoad ??= IsAskingForLoad) != null;
    }

    private bool IsAskingForLoad(ItemTransferMediator place) =>
        place.InteractableArea.IsGoal() && ItemFilter.HaveCommon(place.ItemHolder.ItemFilter, shelf.ItemFilter) && place.Wants(_rider!.ItemHolder);
}
