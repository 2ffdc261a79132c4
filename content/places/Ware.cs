namespace Content.Places;

/// <summary>Something that can be carried: its kind, how a piece of it is made, and how many lie on a shelf.</summary>
public sealed record Ware(ItemData Kind, Template Template, int Room = 10);
