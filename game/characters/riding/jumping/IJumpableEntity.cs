namespace GameModules.InteractableSystem;

/// <summary>Someone who can jump over an obstacle.</summary>
public interface IJumpableEntity
{
    SceneObject Transform { get; }

    /// <summary>Where it is steered, whichever way it still looks; 1 long, or nothing.</summary>
    Vector3 Wanted { get; }

    /// <summary>It has been steered there for long enough to mean it.</summary>
    bool IsRiddenOn { get; }

    /// <summary>An obstacle lies right ahead: jump it.</summary>
    void PassObstacle(IJumpObstacle obstacle);
}
