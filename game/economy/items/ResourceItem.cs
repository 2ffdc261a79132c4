/*
 * Moves a piece of currency along one of two paths, each a random hop followed by a flight that
 * homes in on a target. Interact serves an admitted collector and goes on through Pull to EndPull;
 * MoveTo serves a caller that names the target and goes on through EndJump to EndSpend. Both share
 * _target, _from and Fly, so a piece makes one flight at a time. Either path ends by telling the
 * arrival and then the despawn, and OnSpawn makes the piece ready to be picked up again.
 */
namespace GameModules.GameResources;

public sealed class ResourceItem : Component, IResourceItem
{
    /// <summary>
    /// Made once per piece, so that a flight needs no new delegates for its steps.
    /// </summary>
    private readonly Action _pull, _endPull, _endJump, _endSpend;
    private readonly Action<float> _fly;
    private Tween _flight;
    private Vector3 _from;
    private SceneObject _target = null!;
    private Action? _onComplete;

    public ResourceItem()
    {
        _pull = Pull;
        _endPull = EndPull;
        _endJump = EndJump;
        _endSpend = EndSpend;
        _fly = Fly;
    }

    public required CurrencyType CurrencyType { get; init; }

    /// <summary>Who may pick it up. It also has to admit whoever collects the pile in which it lies.</summary>
    public required InteractionEntityType InteractionEntityType { get; init; }

    public required ResourceItemAnimationData AnimationData { get; init; }

    public PlaceValueNumberInt Value { get; set; }

    public bool IsInteractionEnabled { get; set; } = true;

    public SceneObject Transform => Object;

    public event ItemHolderEventHandler? OnCollected, OnDespawned;

    public void Interact(IInteractionEntity entity)
    {
        if (!IsInteractionEnabled || !InteractionEntityType.Admits(entity)) return;
        // Shut before the flight begins, so a second collector cannot take the same piece on its
        // way.
        IsInteractionEnabled = false;
        _target = entity.Object;
        World.Tweens.StopAll(Object);
        var away = (Object.Position - _target.Position).Direction();
        var range = AnimationData.PickupMinMaxRange;
        var top = Object.Position + Vector3.UnitY * AnimationData.PickupHeight + away * Draw(range) + DrawOffset(range);
        Whirl(AnimationData.PickupRandomScale, AnimationData.PickupRandomTime, AnimationData.PickupRotateCurve, AnimationData.PickupScaleCurve);
        Object.MoveTo(top, DrawTime(AnimationData.PickupRandomTime)).With(AnimationData.PickupMoveCurve).OnComplete(_pull);
        // Listeners credit the amount here, at the start of the flight; TellArrival later raises
        // the same event with None.
        OnCollected?.Invoke(this, entity.Interactor.EntityType);
    }

    public void StopInteract(IInteractionEntity entity) { }

    public void MoveTo(SceneObject target, Action? onComplete)
    {
        IsInteractionEnabled = false;
        _target = target;
        _onComplete = onComplete;
        // It begins invisible, and Whirl lets it grow during the jump.
        Object.LocalScale = Vector3.Zero;
        var top = Object.Position + Vector3.UnitY * AnimationData.SpendHeight + DrawOffset(AnimationData.SpendMinMaxRange);
        Whirl(AnimationData.SpendRandomScale, AnimationData.SpendRandomTime, AnimationData.SpendRotateCurve, AnimationData.SpendScaleCurve);
        Object.MoveTo(top, DrawTime(AnimationData.SpendRandomTime)).With(AnimationData.SpendJumpCurve).OnComplete(_endJump);
    }

    public void OnSpawn()
    {
        // The last flight left it shut and OnDespawn shrank it to nothing.
        IsInteractionEnabled = true;
        Object.LocalScale = Vector3.One;
    }

    public void OnDespawn()
    {
        IsInteractionEnabled = false;
        Object.LocalScale = Vector3.Zero;
    }

    protected override void OnDisabled()
    {
        _flight.Stop();
        World.Tweens.StopAll(Object);
    }

    private void Pull()
    {
        Object.ScaleTo(AnimationData.PullScale, AnimationData.PullTime).With(AnimationData.PullScaleCurve);
        FlyToTarget(AnimationData.PullTime, AnimationData.PullMoveCurve, _endPull);
    }

    private void EndPull()
    {
        TellArrival();
        // Comes last, because the owner may give the piece back to its pool in answer.
        OnDespawned?.Invoke(this, InteractionEntityType.None);
    }

    private void EndJump() => FlyToTarget(AnimationData.SpendMoveTime, AnimationData.SpendMoveCurve, _endSpend);

    private void EndSpend()
    {
        TellArrival();
        _onComplete?.Invoke();
        OnDespawned?.Invoke(this, InteractionEntityType.None);
    }

    private void TellArrival() => OnCollected?.Invoke(this, InteractionEntityType.None);

    private void FlyToTarget(float seconds, Easing ease, Action end)
    {
        // Read only now, since the hop has moved the piece.
        _from = Object.Position;
        _flight = World.Tweens.Number(0, 1, seconds, _fly).With(ease).TiedTo(Object).OnComplete(end);
    }

    /// <summary>Follows the target, and aims above its feet.</summary>
    private void Fly(float share)
    {
        // The start stays fixed while the target is read each step: from x 0, with a target that
        // has moved on to x 8, half way is x 4. If the target is gone the piece stays put, yet the
        // flight still runs to its end.
        if (_target.IsAlive()) Object.Position = Vector3.Lerp(_from, _target.Position + Vector3.UnitY, share);
    }

    private void Whirl(Vector2 scale, Vector2 time, Easing rotateCurve, Easing scaleCurve)
    {
        Vector3 angles = new(Draw(new(0, Angles.PerTurn)), Draw(new(0, Angles.PerTurn)), Draw(new(0, Angles.PerTurn)));
        Object.TurnTo(Angles.Turn(angles), Draw(time)).With(rotateCurve);
        Object.ScaleTo(Draw(scale), Draw(time)).With(scaleCurve);
    }

    /// <summary>Payments and piles wait for a flight to end, so its length is no mere look.</summary>
    private float DrawTime(Vector2 range) => range.GetRandom(World.Chance);

    private float Draw(Vector2 range) => range.GetRandom(World.LookChance);

    private Vector3 DrawOffset(Vector2 range)
    {
        // A level ring around the piece: a quarter turn with a drawn range of 1.5 gives (0, 0,
        // 1.5).
        var (sin, cos) = MathF.SinCos(Draw(new(0, MathF.Tau)));
        return new Vector3(cos, 0, sin) * Draw(range);
    }
}
