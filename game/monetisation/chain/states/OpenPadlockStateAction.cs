/*
 * Plays the unlocking of a panel as one tween sequence, and offers an action that undoes it. Start
 * animates the light, the padlock and its shank, and calls Break in the middle to switch the chain
 * off. Closing sets the same objects back at once, which a reused panel needs before it can look
 * locked.
 */
namespace GameCore.UI.Shop.Popups.BundleRewardFSM;

public sealed record ShakePreset(float Duration, Vector3 Strength, int Vibrato = 10, float Randomness = 90);

/// <summary>The chain lights up, the padlock rattles and springs open, and both are gone.</summary>
public sealed class OpenPadlockStateAction : IStateAction
{
    public required SceneObject Chain { get; init; }

    /// <summary>A light over the chain, unseen at first.</summary>
    public required Graphic FlickChainEffect { get; init; }

    public required Group Padlock { get; init; }
    public required Rectangle Shank { get; init; }
    public required IconBurst PadlockDestroyVFX { get; init; }
    public float FlickDuration { get; init; } = 0.4f;
    public Easing FlickEase { get; init; } = Ease.InQuad;
    public ShakePreset RotationShakePreset { get; init; } = new(1, Vector3.One);
    public float ShankOffsetDelay { get; init; } = 0.3f;
    public float ShankOffset { get; init; } = 20;
    public float ShankMoveDuration { get; init; } = 0.15f;
    public Easing ShankScaleEase { get; init; } = Ease.OutBack;
    public float FadeDuration { get; init; } = 0.15f;
    public float VfxDuration { get; init; } = 0.1f;

    /// <summary>Locks it again, for a panel that shows another gift now.</summary>
    public IStateAction Closing => new ClosePadlock(this);

    public Tween Start()
    {
        var shake = RotationShakePreset;
        // With the default values the light rises from 0 to 0.4 s while the padlock shakes from 0
        // to 1 s, and the shank moves from 0.3 to 0.45 s. Break follows at 1 s, the fade ends at
        // 1.15 s, and the pause holds the next action back until 1.25 s.
        return Chain.World.Tweens.Sequence()
            .Append(FlickChainEffect.FadeTo(1, FlickDuration).With(FlickEase))
            .Join(Padlock.Object.ShakeTurn(shake.Strength, shake.Duration, shake.Vibrato, shake.Randomness))
            .Insert(ShankOffsetDelay, Shank.PositionTo(new(0, ShankOffset), ShankMoveDuration).With(ShankScaleEase))
            .Call(Break)
            .Append(Padlock.FadeTo(0, FadeDuration))
            .Pause(VfxDuration);
    }

    private void Break()
    {
        PadlockDestroyVFX.Play();
        Chain.Active = false;
    }

    /// <summary>
    /// Covers what Start changes, and the rotation as well, which a shake stopped midway could
    /// leave askew.
    /// </summary>
    private sealed class ClosePadlock(OpenPadlockStateAction opening) : InstantStateAction
    {
        protected override void Act()
        {
            opening.Chain.Active = true;
            opening.FlickChainEffect.Opacity = 0;
            opening.Padlock.Opacity = 1;
            opening.Padlock.Object.LocalRotation = Quaternion.Identity;
            opening.Shank.Position = Vector2.Zero;
        }
    }
}
