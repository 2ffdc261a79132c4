namespace GameCore.Gameplay.AI;

/// <summary>A horse that finds its own way over free ground.</summary>
public interface INavMeshHorseActor : IHorseActor
{
    NavMeshNavigator NavMeshNavigator { get; }
}
