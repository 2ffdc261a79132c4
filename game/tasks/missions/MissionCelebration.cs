namespace GameCore.Gameplay.Tasks;

/// <summary>Asks the story of the scene in play.</summary>
public sealed class MissionCelebration(World world) : IMissionCelebration
{
    public bool IsOn => world.Find<TaskLoader>() is { IsCelebrating: true };
}
