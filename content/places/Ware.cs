namespace Content.Places;

/// <summary>Something that can be carried: its kind, and how a piece of it is made.</summary>
public sealed record Ware(ItemData Kind, Template Template);
