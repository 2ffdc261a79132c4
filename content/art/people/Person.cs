namespace Content.Art.People;

/// <summary>Someone in the game: how tall, and how to make them.</summary>
public sealed record Person(string Name, float Size, Func<Figure> Dress);
