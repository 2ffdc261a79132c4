namespace GameModules.InteractableSystem;

public interface IJumpObstacle
{
    string UniqueID { get; }

    event Action<IJumpObstacle>? OnJump;

    /// <summary>The flight over the obstacle. It gets longer with the speed's place in its range, lowest to highest.</summary>
    Vector3[] GetJumpTrajectory(SceneObject jumpableObject, Vector2 speedRange, float speed, float jumpDistance);

    /// <summary>Told by whoever jumps, shortly after taking off.</summary>
    void OnJumpHorse();
}
