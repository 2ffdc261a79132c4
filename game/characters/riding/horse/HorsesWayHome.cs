namespace GameCore.Gameplay.AI;

/// <summary>Horses trot home on their own legs.</summary>
public sealed class HorsesWayHome : Component, IHorsesWayHome
{
    private IHorseFactory _horses = null!;
    private IPoolService _pools = null!;

    public required Template HorseTemplate { get; init; }

    /// <summary>Where those go who have no place of their own on the ranch.</summary>
    public required SceneObject Door { get; init; }

    public void Send(HorseSaveData horse, SceneObject from)
    {
        var view = (LooseHorse)_horses.CreateHorseActor(HorseTemplate, new(Object, from.Position, from.Rotation), horse);
        view.VisualController.SetGrowingStageImmediately(horse.Personal.GrownStage);
        if (!World.All<IHorseHome>().Exists(home => home.Receive(horse, view))) view.Leave(Door, () => _pools.Despawn(view));
    }

    [Inject]
    private void Construct(IHorseFactory horses, IPoolService pools)
    {
        _horses = horses;
        _pools = pools;
    }
}
