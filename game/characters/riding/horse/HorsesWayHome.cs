namespace GameCore.Gameplay.AI;

/// <summary>Horses trot home on their own legs.</summary>
public sealed class HorsesWayHome : Component, IHorsesWayHome
{
    private IHorseFactory _horses = null!;
    private IHorseStyleGeneratorService _looks = null!;
    private IPoolService _pools = null!;

    public required Template HorseTemplate { get; init; }

    /// <summary>Where those go who have no place of their own on the ranch.</summary>
    public required SceneObject Door { get; init; }

    public void Send(HorseSaveData horse, SceneObject from)
    {
        var look = _looks.GenerateStyleFrom(horse);
        var view = (LooseHorse)_horses.CreateHorseActor(HorseTemplate, new(Object, from.Position, from.Rotation), look);
        view.VisualController.SetGrowingStageImmediately(horse.Personal.GrownStage);
        if (!World.All<IHorseHome>().Exists(home => home.Receive(horse, view))) view.Leave(Door, () => _pools.Despawn(view));
    }

    [Inject]
    private void Construct(IHorseFactory horses, IHorseStyleGeneratorService looks, IPoolService pools)
    {
        _horses = horses;
        _looks = looks;
        _pools = pools;
    }
}
