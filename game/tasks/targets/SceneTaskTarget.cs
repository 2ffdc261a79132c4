namespace GameCore.Gameplay.Tasks;

/// <summary>A target that watches things of one kind in its scene: all that the mission means.</summary>
public abstract class SceneTaskTarget<TObjective, TThing> : TaskTarget<TObjective> where TObjective : TaskObjective where TThing : class
{
    public override bool IsPossible => Things.Count > 0;

    /// <summary>In the order of the tree, inactive ones too.</summary>
    protected List<TThing> Things { get; private set; } = [];

    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        Things = FindInScene<TThing>(IsMeant);
    }

    protected abstract bool IsMeant(TThing thing);

    /// <summary>Where hints lead for this one; nothing while there is no use in going there.</summary>
    protected abstract SceneObject? GetPlace(TThing thing);

    protected virtual void Watch(TThing thing) { }

    protected virtual void LetGo(TThing thing) { }

    protected override void Start()
    {
        foreach (var thing in Things) Watch(thing);
    }

    protected override void Stop()
    {
        foreach (var thing in Things) LetGo(thing);
    }

    protected override SceneObject? GetFocusTransform()
    {
        foreach (var thing in Things)
            if (thing.IsAlive() && GetPlace(thing) is { IsActive: true } place) return place;
        return null;
    }
}
