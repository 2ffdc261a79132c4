namespace GameCore.Gameplay.Tasks;

/// <summary>Something that the rider can do so that the guests of a place are served. It is none of his while a helper does it.</summary>
internal abstract class Chore(ActorInteractablePlace place)
{
    public const float Pace = 4; // metres a second, on foot

    public ActorInteractablePlace Place => place;

    /// <summary>What feels like the same work shares it.</summary>
    public virtual object Kind => this;

    /// <summary>About how many guests it serves.</summary>
    public virtual int Guests => 1;

    /// <summary>About how long it takes him once he is there.</summary>
    public abstract float Seconds { get; }

    /// <summary>He has in his arms what the place needs, and there is room for it.</summary>
    public virtual bool IsLoaded => false;

    /// <summary>What guests get by it, if he brings them something.</summary>
    public virtual ItemData? Brought => null;

    /// <summary>A guest can do nothing until it is done.</summary>
    public virtual bool IsAwaited => false;

    /// <summary>Where he has to go for it now. Nothing before a guest waits for it, and once it is done.</summary>
    public abstract SceneObject? GetNextStop();

    /// <summary>Who has been sent there does not go in vain, though another stop would do as well by now.</summary>
    public virtual bool IsOpenAt(SceneObject stop) => false;
}
