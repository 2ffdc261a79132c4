/*
 * Chooses by button type which click logic a RewardButtonUI gets, and has the container build it
 * around that view.
 */
namespace GameCore.Gameplay.Advertisement;

/// <summary>Makes the logic that belongs to the kind of a button.</summary>
internal sealed class RewardButtonClickLogicFactory(Container container)
{
    /// <summary>
    /// Data of another kind than the type needs fails the cast and gives way to a fresh default,
    /// with no error; an unlisted type gives null, and the button then ignores touches.
    /// </summary>
    public IRewardButtonClickLogic? Create(ButtonType type, RewardButtonUI view, IRewardButtonClickLogicData? data) => type switch
    {
        ButtonType.Get or ButtonType.Continue => container.Make<FreeRewardButtonClickLogic>(view),
        ButtonType.RV => container.Make<RvRewardButtonClickLogic>(view, data as RvRewardButtonClickLogicData ?? new()),
        ButtonType.Gem => container.Make<GemRewardButtonClickLogic>(view, data as GemRewardButtonClickLogicData ?? new()),
        ButtonType.Payment => container.Make<PaymentRewardButtonClickLogic>(view, data as PaymentRewardButtonClickLogicData ?? new()),
        _ => null,
    };
}
