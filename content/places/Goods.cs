namespace Content.Places;

/// <summary>What a stand sells: one kind of thing, and how many of it find room.</summary>
public sealed record Goods(ItemData Kind, int Room = 10);
