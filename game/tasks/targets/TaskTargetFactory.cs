namespace GameCore.Gameplay.Tasks;

/// <summary>Makes targets with what they need of their scene.</summary>
public sealed class TaskTargetFactory(Container scene)
{
    public ITaskTarget CreateTarget<T>(TaskObjective objective) where T : ITaskTarget
    {
        var target = scene.Make<T>();
        target.Initialize(objective);
        return target;
    }
}
