namespace GameCore.Gameplay.Breeding;

/// <summary>The badge that tells what a horse is doing or how old it is.</summary>
public sealed class IconState
{
    public Sprite? Icon { get; init; }
    public string StringText { get; init; } = "";
}
