/*
 * Wraps single settings of a panel as state actions, so that they can stand in one list with
 * animated ones. Start calls Act, which each subclass fills with one assignment or call, and hands
 * back an empty tween.
 */
namespace GameCore.UI.Shop.Popups.BundleRewardFSM;

/// <summary>An action that is over at once.</summary>
public abstract class InstantStateAction : IStateAction
{
    public Tween Start()
    {
        Act();
        // There is no tween to wait for.
        return default;
    }

    protected abstract void Act();
}

public sealed class SetBundleRewardStyleStateAction(BundleReward targetBundleReward, bool isActive) : InstantStateAction
{
    protected override void Act() => targetBundleReward.SetStyle(isActive);
}

public sealed class SetEnableImmediatelyStateAction(SceneObject target, bool isEnable) : InstantStateAction
{
    protected override void Act() => target.Active = isEnable;
}

public sealed class SetGrayscaleEffectStateAction(Group effect, float toneIntensity) : InstantStateAction
{
    protected override void Act() => effect.Grey = toneIntensity;
}

/// <summary>
/// The flag is turned round: interactable false sets the block, true lifts it.
/// </summary>
public sealed class SetButtonInteractableStateAction(BaseButtonUI targetButton, bool interactable) : InstantStateAction
{
    protected override void Act() => targetButton.SetInteractableBlock(targetButton, isBlocked: !interactable);
}
