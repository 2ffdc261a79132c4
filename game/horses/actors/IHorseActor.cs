namespace GameCore.Gameplay.AI;

/// <summary>Every horse that stands or moves in the world.</summary>
public interface IHorseActor : IPoolable
{
    SceneObject Transform { get; }
    HorseVisualController VisualController { get; }
}
