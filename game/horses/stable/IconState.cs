namespace GameCore.Gameplay.Breeding;

/// <summary>The badge that tells what a horse is doing or how old it is.</summary>
public sealed class IconState
{
    public Sprite? Icon { get; init; }

    /// <summary>Around the icon.</summary>
    public Sprite? Frame { get; init; }

    /// <summary>Behind the words.</summary>
    public Sprite? Text { get; init; }

    public string StringText { get; init; } = "";
}
