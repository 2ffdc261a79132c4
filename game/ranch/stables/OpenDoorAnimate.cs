/*
 * Plays the unlocking of a door as one tween sequence and opens the way at its end. OnEnabled
 * appends the key and lock movements one after another, then inserts the shaking and swinging of
 * the leaves at computed times so that they overlap. Finish runs on completion, builds the place
 * and unlocks the blockers. Effects come from the pool and return to it after a fixed time.
 */
namespace GameCore.Gameplay.Breeding;

/// <summary>Unlocks a door whenever its object is switched on, and then builds what lies behind it. It is made switched off.</summary>
public sealed class OpenDoorAnimate : Component
{
    private const float EffectSeconds = 3;

    private IPoolService _poolService = null!;

    public OpenDoorAnimationSettings Settings { get; init; } = new();
    public required SceneObject Key { get; init; }
    public required SceneObject Lock { get; init; }
    public SceneObject? DoorLeft { get; init; }
    public SceneObject? DoorRight { get; init; }
    public required SceneObject DoorVfxPoint { get; init; }
    public required PlaceBuilder PlaceBuilder { get; init; }
    public IReadOnlyList<AreaBlocker> AreaBlockers { get; init; } = [];

    protected override void OnEnabled()
    {
        // The key has to start from nothing each time, or its growing would not show on a second
        // run.
        Key.LocalScale = Vector3.Zero;
        Show(Settings.AppearVFX, Key);
        var sequence = World.Tweens.Sequence()
            .Append(Key.ScaleTo(Settings.KeyAppearScale, Settings.KeyAppearDuration).With(Settings.KeyAppearEase))
            .Append(Key.MoveLocalTo(Settings.KeyTargetLocalPos, Settings.KeyMoveDuration).With(Ease.Linear))
            .Append(Key.TurnBy(Settings.KeyRotateAxis * Settings.KeyRotateAngle, Settings.KeyRotateDuration).With(Settings.KeyRotateEase))
            .Call(() => Show(Settings.DisappearVFX, Lock))
            .Append(Lock.ScaleTo(0, Settings.LockDisappearDuration).With(Settings.LockDisappearEase));
        // Read before the door parts are inserted, so it is the end of the lock's vanishing: 0.3 +
        // 0.5 + 1 + 0.3 = 2.1 seconds by default.
        var unlocked = sequence.Tween.Length;
        // By default 2.1 + 0.5 * 0.6 = 2.4, so the leaves swing while the shaking still has 0.2
        // seconds left. The clamp keeps the start within the shaking.
        var swinging = unlocked + Settings.DoorShakeDuration * Math.Clamp(Settings.DoorOpenStartNormalized, 0, 1);
        sequence.Insert(swinging, World.Tweens.Call(0, () => Show(Settings.OpenVFX, DoorVfxPoint)));
        Swing(DoorLeft, Settings.DoorOpenAngle);
        // The opposite sign turns the right leaf the other way.
        Swing(DoorRight, -Settings.DoorOpenAngle);
        sequence.Tween.TiedTo(Object).OnComplete(Finish);

        void Swing(SceneObject? leaf, float angle)
        {
            if (leaf == null) return;
            sequence.Insert(unlocked, leaf.ShakeTurn(new(0, Settings.DoorShakeStrength, 0), Settings.DoorShakeDuration));
            sequence.Insert(swinging, leaf.TurnLocalTo(Angles.Turn(0, angle, 0), Settings.DoorOpenDuration).With(Settings.DoorOpenEase));
        }
    }

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;

    private void Show(Template? effect, SceneObject at)
    {
        if (effect != null) _poolService.SpawnAndDespawnInTime(effect, EffectSeconds, at.Position, Quaternion.Identity);
    }

    private void Finish()
    {
        // The object can be switched on again after the place was built, so building is skipped
        // then; the blockers are unlocked either way.
        if (!PlaceBuilder.IsPlaced) PlaceBuilder.Build();
        foreach (var blocker in AreaBlockers) blocker.Unlock();
    }
}
