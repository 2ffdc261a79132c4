namespace GameCore.Gameplay.Breeding;

public sealed class HorseIconServiceConfig
{
    /// <summary>A <see cref="PreviewHorse"/> whose picture is as large as a block. Asked for late: a game without horses need not wait for their art.</summary>
    public required Func<Container, Template> PreviewHorseTemplate { get; init; }

    public AtlasSettings AtlasSettings { get; init; } = new(1024, 256);

    public Sprite? FallbackSprite { get; init; }
}
