namespace GameModules.TaskSystem;

/// <summary>Makes targets with what they need of their scene.</summary>
public sealed class TaskTargetFactory(Container scene)
{
    public T CreateTarget<T>() where T : ITaskTarget => scene.Make<T>();
}
