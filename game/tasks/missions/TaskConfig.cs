namespace GameCore.Gameplay.Tasks;

/// <summary>How the panel shows a mission.</summary>
public sealed class TaskConfig
{
    public Sprite? Icon { get; set; }
    public string Description { get; set; } = "";

    /// <summary>Otherwise the panel shows neither a number nor a bar.</summary>
    public bool IsCounted { get; init; } = true;
}
