/*
 * Consumes items as they are reserved in its holder and moves the can to show it. The lid opens
 * for the first entity in the area and closes when nobody is left, while each swallowed item
 * shakes the body. Opening and closing share Move and its two tweens; the shake has its own pair
 * on another object, so it can run alongside them.
 */
namespace GameModules.InteractableSystem;

/// <summary>Swallows everything that lands in it.</summary>
public sealed class TrashCan : InteractablePlace
{
    private IPoolService _poolService = null!;
    private Quaternion _lidClosed;
    private Tween _lid, _can, _shakeTurn, _shakeScale;

    public required InteractableArea InteractableArea { get; init; }
    public required ItemHolder ItemHolder { get; init; }

    /// <summary>Swells while somebody stands there.</summary>
    public required SceneObject CanParent { get; init; }

    /// <summary>Shakes with each item.</summary>
    public required SceneObject CanBody { get; init; }

    public required SceneObject CanLid { get; init; }
    public TrashCanAnimationPreset AnimationPreset { get; init; } = new();

    public void Open() => Move(
        AnimationPreset.OpenScale,
        AnimationPreset.OpenScaleEase,
        Angles.Turn(AnimationPreset.OpenLidRotation),
        AnimationPreset.OpenRotationEase,
        AnimationPreset.OpenDuration);

    public void Close() =>
        Move(AnimationPreset.CloseScale, AnimationPreset.CloseScaleEase, _lidClosed, AnimationPreset.CloseRotationEase, AnimationPreset.CloseDuration);

    public void Shake()
    {
        // A shake still under way is ended first, so that items landing in quick succession do not
        // pile shakes on one another.
        _shakeScale.Finish();
        _shakeTurn.Finish();
        _shakeScale = CanBody.ShakeScale(AnimationPreset.ShakeScale, AnimationPreset.ShakeDuration);
        _shakeTurn = CanBody.ShakeTurn(AnimationPreset.ShakeRotation, AnimationPreset.ShakeDuration);
    }

    /// <summary>
    /// Read before anything turns the lid, since Close returns to this rotation.
    /// </summary>
    protected override void OnCreated() => _lidClosed = CanLid.LocalRotation;

    protected override void OnEnabled()
    {
        InteractableArea.OnAreaEnter += Enter;
        InteractableArea.OnAreaExit += Leave;
        ItemHolder.OnReserved += Swallow;
    }

    protected override void OnDisabled()
    {
        InteractableArea.OnAreaEnter -= Enter;
        InteractableArea.OnAreaExit -= Leave;
        ItemHolder.OnReserved -= Swallow;
    }

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;

    private void Enter(IInteractionEntity entity)
    {
        // The can is already open for somebody, so later arrivals are not recorded; Leave looks
        // for them when they matter.
        if (InteractingEntity != null) return;
        InteractingEntity = entity;
        Open();
    }

    private void Leave(IInteractionEntity entity)
    {
        if (entity != InteractingEntity) return;
        // Hands over to somebody still inside. If A opens the can and B joins, A's leaving makes B
        // the entity and the lid stays up; it closes when B goes too.
        InteractingEntity = InteractableArea.FindInside(static _ => true);
        if (InteractingEntity == null) Close();
    }

    private void Swallow(IItemHolder holder, ItemHolderEventArgs args)
    {
        // Taken out of the holder first, so the slot no longer has the item when the pool consumes
        // it.
        holder.Remove(args.Item);
        _poolService.Consume(args.Item);
        Shake();
    }

    private void Move(Vector3 scale, Easing growing, Quaternion lid, Easing turning, float seconds)
    {
        // The scale is brought to its end before the new one starts, but the lid is halted where
        // it is and turns on from there, so a quick change of mind does not make it jump.
        _can.Finish();
        _lid.Stop();
        _can = CanParent.ScaleTo(scale, seconds).With(growing);
        _lid = CanLid.TurnLocalTo(lid, seconds).With(turning);
    }
}
