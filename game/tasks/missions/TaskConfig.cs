namespace GameCore.Gameplay.Tasks;

/// <summary>How the panel shows a mission.</summary>
public sealed class TaskConfig
{
    public Sprite? Icon { get => field ??= MakeIcon?.Invoke(); set; }

    /// <summary>For a picture that takes a moment: it is made when it is first shown.</summary>
    public Func<Sprite>? MakeIcon { private get; init; }

    public string Description { get; set; } = "";

    /// <summary>Otherwise it is none of the story's missions.</summary>
    public bool IsNumbered { get; init; } = true;

    /// <summary>It asks for a foal of each rarity: a mark for each tells more than their number.</summary>
    public bool HasRarityMarks { get; init; }
}
