namespace GameCore.Gameplay.Tasks;

/// <summary>A comic: a recipe whose root carries a <see cref="ComicController"/>. Nothing of it exists before it is played.</summary>
public sealed record ComicData(Template Comic);
