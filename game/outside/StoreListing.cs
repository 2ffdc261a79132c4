/// <summary>A product as the store of this computer lists it.</summary>
/// <param name="Goods">What it brings, in words.</param>
/// <param name="IsDaily">It can be had once on each day.</param>
public sealed record StoreListing(StoreProduct Product, Sprite Picture, string Goods, bool IsDaily);
