namespace Engine;

/// <summary>An upright body: how wide and high it is, and how high it steps.</summary>
public readonly record struct BodySize(float Radius, float Height, float Step);
