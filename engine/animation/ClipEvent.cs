namespace Engine;

/// <summary>Something that a clip tells the game at a fixed moment.</summary>
public readonly record struct ClipEvent(float Time, string Name);
