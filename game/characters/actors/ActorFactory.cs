namespace GameCore.Gameplay.AI;

/// <summary>Brings one kind of actor into the scene.</summary>
public abstract class ActorFactory : Component
{
    /// <summary>Whether there is room and work for another one right now.</summary>
    public abstract bool IsCanCreate();

    /// <summary>An actor that is initialised and stands in its place.</summary>
    public abstract IActor Create();
}
