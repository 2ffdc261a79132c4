namespace Content.Scenes;

/// <summary>A spot with a name, and its footprint.</summary>
public sealed record Place(string Name, float X, float Z, float Yaw, float Width, float Depth);
