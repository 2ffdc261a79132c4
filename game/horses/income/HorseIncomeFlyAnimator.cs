/*
 * Supplies the flight that the income calculator hands to the pile along with a payment made
 * during a visit. Fly picks a start and an end near the two places, puts the item at the start and
 * runs a tween that moves it along a curve and reports completion to the context. Running tweens
 * are kept in _activeTweens so that disabling the component can stop them.
 */
namespace GameCore.Gameplay.Breeding;

/// <summary>Lets what a horse has earned fly in an arc from its box to the pile.</summary>
public sealed class HorseIncomeFlyAnimator : Component
{
    private readonly List<Tween> _activeTweens = [];
    private IPoolService _poolService = null!;

    public float ArcHeight { get; init; } = 1.5f;
    public float SecondsPerUnit { get; init; } = 0.03f;
    public float MinDuration { get; init; } = 0.15f;
    public float MaxDuration { get; init; } = 0.7f;
    public Easing Ease { get; init; } = Engine.Ease.InOutSine;

    /// <summary>Corners of the boxes, around the horse's place and the pile's, in which a flight starts and ends.</summary>
    public Vector3 FromOffsetMin { get; init; }
    public Vector3 FromOffsetMax { get; init; }
    public Vector3 ToOffsetMin { get; init; }
    public Vector3 ToOffsetMax { get; init; }

    /// <summary>Where an item sets off.</summary>
    public Template? IncomeParticleTemplate { get; init; }

    public float IncomeParticleDespawnDelay { get; init; } = 2;

    public Func<SpawnTweenContext, Tween> CreateIncomeHolderAnimation() => Fly;

    protected override void OnDisabled()
    {
        foreach (var tween in _activeTweens) tween.Stop();
        _activeTweens.Clear();
    }

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;

    private Tween Fly(SpawnTweenContext context)
    {
        var from = context.SpawnPoint + AnyBetween(FromOffsetMin, FromOffsetMax);
        var to = context.TargetPosition + AnyBetween(ToOffsetMin, ToOffsetMax);
        if (IncomeParticleTemplate is { } effect) _poolService.SpawnAndDespawnInTime(effect, IncomeParticleDespawnDelay, from, Quaternion.Identity);
        var item = context.Item.Transform;
        // An older tween still running on the item would fight with this one over its position.
        item.StopTweens();
        item.Position = from;
        // By default 10 units take 0.3 seconds, while 2 units are raised from 0.06 to 0.15 and 30
        // are cut from 0.9 to 0.7. The random offsets do not count.
        var seconds = Math.Clamp(Vector3.Distance(context.SpawnPoint, context.TargetPosition) * SecondsPerUnit, MinDuration, MaxDuration);
        // The curve only leans towards this point: with an ArcHeight of 1.5 it passes 0.75 above
        // the middle of the straight line.
        var control = (from + to) / 2 + Vector3.UnitY * ArcHeight;
        var turn = item.Rotation;
        var tween = World.Tweens.Number(0, 1, seconds, Place).With(Ease).OnComplete(context.Call);
        // Ended tweens are cleared out here, or the list would grow with each flight.
        _activeTweens.RemoveAll(static one => !one.IsRunning);
        _activeTweens.Add(tween);
        return tween;

        // Squaring the share holds the turn back: halfway along, only a quarter of it is done.
        void Place(float share) => item.Place(
            Vector3.Lerp(Vector3.Lerp(from, control, share), Vector3.Lerp(control, to, share), share),
            Quaternion.Slerp(turn, context.TargetRotation, share * share)); // it lies as the others do
    }

    private Vector3 AnyBetween(Vector3 low, Vector3 high) =>
        low + (high - low) * new Vector3(World.LookChance.NextSingle(), World.LookChance.NextSingle(), World.LookChance.NextSingle());
}
