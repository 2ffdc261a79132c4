namespace GameCore.UI.BodyPartsBuilder;

/// <param name="PivotRoot">The joint. Turning it turns the part.</param>
public sealed record BodyPartRuntimeReference(string PartName, Rectangle PivotRoot, Rectangle ImageRect, Vector2 SpriteSize);
