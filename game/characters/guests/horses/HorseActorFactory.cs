/*
 * Builds a horse and its rider as one pair, already mounted, and returns the horse as the actor.
 * The parameterless Create chooses between an ordinary pair and a famous guest; both go through
 * Create(RidingPair), and CreateVip then marks the pair and binds the rider to the container.
 */
namespace GameCore.Gameplay.AI;

/// <summary>Lets guests ride in, as long as a place on their first road has room.</summary>
public sealed class HorseActorFactory : ActorFactory
{
    private IPoolService _poolService = null!;
    private IHorseFactory _horseFactory = null!;
    private IHorseStyleGeneratorService _styleGenerator = null!;
    private VipContainer? _vipContainer;

    /// <summary>Where they appear, and what they hang below.</summary>
    public required SceneObject ActorsWorldHolder { get; init; }

    public required RidingPair Ordinary { get; init; }

    /// <summary>Without it no famous guest comes from here.</summary>
    public VipRvPresetData? VipPreset { get; init; }

    public override bool IsCanCreate() => Ordinary.SplineRoad.CanCreate;

    /// <summary>
    /// The chance is only drawn once MayVipCome holds, which also ensures that VipPreset is not
    /// null.
    /// </summary>
    public override IActor Create() => MayVipCome && VipPreset!.IsSpawn(World.Chance) ? CreateVip() : Create(Ordinary);

    /// <summary>
    /// Needs a preset, a container that allows it, enough rest and room on the famous guest's own
    /// road. With LastCame 100 and Rest 60, none comes before clock time 160.
    /// </summary>
    private bool MayVipCome => VipPreset is { } vip && _vipContainer is { CanSpawnVip: true } vips
        && World.Clock.Time >= vips.LastCame + vip.Rest && vip.Pair.SplineRoad.CanCreate;

    /// <summary>A horse with a look drawn anew, and its rider in the saddle.</summary>
    public HorseActor Create(RidingPair pair)
    {
        var home = ActorsWorldHolder;
        var chance = World.LookChance;
        var style = pair.HorseLooks.Pick(chance);
        var look = pair.HorseLooks.LookOf(style, _styleGenerator);
        var horse = (HorseActor)_horseFactory.CreateHorseActor(pair.HorseTemplate, new(home, home.Position, Quaternion.Identity), look);
        // Recorded so that the next Pick avoids this style while the horse is working.
        pair.HorseLooks.Wear(horse, style);
        horse.VisualController.SetGrowingStageImmediately(GrownStage.Adult);

        var rider = _poolService.Spawn<CustomerActor>(pair.CustomerTemplate, home.Position, Quaternion.Identity, home);
        pair.CustomerStyleSetter.Set(rider.VisualController, pair.CustomerStyles, chance);

        // The context gets rider and road first, because Initialize at once enters the state that
        // looks for a destination.
        horse.Initialize(horse.Context.Renewed(rider, pair.SplineRoad));
        rider.Initialize(rider.Context.Riding(horse, home));
        rider.SetOnFoot(false);
        horse.MountController.MountImmediately(rider);
        return horse;
    }

    public HorseActor CreateVip()
    {
        var horse = Create(VipPreset!.Pair);
        var rider = (CustomerActor)horse.Rider!;
        // Only after Create, since the horse's Initialize resets IsReward to false.
        horse.IsReward = true;
        rider.IsReward = true;
        _vipContainer!.VipState = VipState.InQueue;
        _vipContainer.BindVipActor(rider);
        return horse;
    }

    /// <summary>
    /// Looks for the famous pair are not prepared here; LookOf makes a missing one on first use.
    /// </summary>
    protected override void OnCreated() => Ordinary.HorseLooks.Prepare(_styleGenerator);

    [Inject]
    private void Construct(IPoolService poolService, IHorseFactory horseFactory, IHorseStyleGeneratorService styleGenerator, VipContainer? vips = null)
    {
        _poolService = poolService;
        _horseFactory = horseFactory;
        _styleGenerator = styleGenerator;
        _vipContainer = vips;
    }
}
