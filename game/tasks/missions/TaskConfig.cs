namespace GameCore.Gameplay.Tasks;

/// <summary>How the panel shows a mission.</summary>
public sealed class TaskConfig
{
    public Sprite? Icon { get => field ??= MakeIcon?.Invoke(); set; }

    /// <summary>For a picture that takes a moment: it is made when it is first shown.</summary>
    public Func<Sprite>? MakeIcon { private get; init; }

    public string Description { get; set; } = "";

    /// <summary>Otherwise the panel shows neither a number nor a bar.</summary>
    public bool IsCounted { get; init; } = true;
}
