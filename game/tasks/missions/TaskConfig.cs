namespace GameModules.TaskSystem;

/// <summary>How the panel shows a mission.</summary>
public sealed class TaskConfig
{
    public string Description { get; private set; } = "";
}
