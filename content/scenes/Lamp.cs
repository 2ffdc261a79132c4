namespace Content.Scenes;

/// <summary>What shines on a thing, or one of several.</summary>
public readonly record struct Lamp(Thing On, Vector3 Spot);
