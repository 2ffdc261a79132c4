namespace GameCore.Gameplay.Tasks;

/// <summary>Measures how far the player has come with one mission.</summary>
public interface ITaskTarget : IFocusTarget
{
    int MaxProgress { get; }

    int Progress { get; }

    /// <summary>What the player still lacks to pay, if the mission costs anything.</summary>
    List<TaskResource>? Resources { get; }

    bool IsCompleted { get; }

    /// <summary>Whether hints can be shown now.</summary>
    bool IsAvailable { get; }

    event Action<ITaskTarget, int>? OnProgressChanged;

    /// <summary>Where line and arrow lead now: to what the mission is about or, while that would be of no use, to what brings it nearer.</summary>
    SceneObject? GetWaypoint();

    void Initialize(TaskObjective objective);

    void StartTracking();

    void StopTracking();
}
