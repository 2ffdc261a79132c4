namespace Content.Tables;

/// <summary>Something that the end of a mission gives, written as in "Horse Bramble" or "Door Stables".</summary>
public sealed record Gift(GiftKind Kind, string Name);
