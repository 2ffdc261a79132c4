namespace GameModules.InteractableSystem;

/// <summary>Someone who can jump over an obstacle.</summary>
public interface IJumpableEntity
{
    SceneObject Transform { get; }

    /// <summary>An obstacle lies right ahead: jump it.</summary>
    void PassObstacle(IJumpObstacle obstacle);
}
