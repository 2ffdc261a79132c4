namespace GameModules.InteractableSystem;

/// <summary>Someone who can jump over an obstacle.</summary>
public interface IJumpableEntity
{
    SceneObject Transform { get; }

    /// <summary>Where it is steered, whichever way it still looks; 1 long, or nothing.</summary>
    Vector3 Wanted { get; }

    /// <summary>Its rider means what lies there, and does not only turn it.</summary>
    bool IsRiddenOn { get; }

    /// <summary>An obstacle lies right ahead: jump it.</summary>
    void PassObstacle(IJumpObstacle obstacle);
}
