namespace GameCore.Gameplay.AI;

/// <summary>Horses trot home on their own legs. The one that the player rode until then stays with him.</summary>
public sealed class HorsesWayHome : Component, IHorsesWayHome
{
    private IHorseFactory _horses = null!;
    private IPoolService _pools = null!;
    private IStableService _stable = null!;
    private MountHub? _hub;

    public required Template HorseTemplate { get; init; }

    /// <summary>Where those go who have no place of their own on the ranch.</summary>
    public required SceneObject Door { get; init; }

    public bool IsAnyoneOnTheWay => _hub is { RidingHorseActor: not null } && !_stable.HasDefaultHorse();

    public void Send(HorseSaveData horse, SceneObject from)
    {
        if (!_stable.HasDefaultHorse() && _stable.FindMount() == horse)
        {
            _stable.ChangeDefaultHorse(horse.UniqueID);
            _hub?.RidingHorseActor?.NavMeshNavigator.SetToNavMesh(from.Position);
            _hub?.RidingHorseActor?.Object.Rotation = from.Rotation;
            return;
        }
        var view = (LooseHorse)_horses.CreateHorseActor(HorseTemplate, new(Object, from.Position, from.Rotation), horse);
        view.VisualController.SetGrowingStageImmediately(horse.Personal.GrownStage);
        if (!World.All<IHorseHome>().Exists(home => home.Receive(horse, view))) view.Leave(Door, () => _pools.Despawn(view));
    }

    protected override void OnStarted() => _hub = World.Find<MountHub>();

    [Inject]
    private void Construct(IHorseFactory horses, IPoolService pools, IStableService stable)
    {
        _stable = stable;
        _horses = horses;
        _pools = pools;
    }
}
