namespace GameCore.UI.Shop;

/// <summary>Gifts that are claimed one after the other.</summary>
public sealed class ChainBundleData
{
    /// <summary>Its key in the record.</summary>
    public required string UniqueID { get; init; }

    /// <summary>Objects with a <see cref="BundleReward"/>. The paid one has the store's button.</summary>
    public required Template BundleRewardFreePrefab { get; init; }
    public required Template BundleRewardPaidPrefab { get; init; }

    public required IReadOnlyList<BundleNode> Nodes { get; init; }
}

public enum BundleNodeType { Free = 0, Paid = 1 }

/// <summary>One gift: an item that its panel grants, or a product that the store does.</summary>
public sealed record BundleNode
{
    /// <summary>Its key in the record; no other of its chain has it.</summary>
    public required string UniqueID { get; init; }

    public required BundleNodeType Type { get; init; }
    public required string HeaderText { get; init; }
    public required BundleRewardStyleData BundleRewardActiveStyleData { get; init; }
    public required BundleRewardStyleData BundleRewardInactiveStyleData { get; init; }

    /// <summary>Pictures what it brings beside its first good.</summary>
    public Sprite? ExtraIcon { get; init; }

    /// <summary>Of the first good's picture, in units.</summary>
    public float PictureSize { get; init; } = 112;

    public bool HasVFX { get; init; } = true;
    public BundleRewardVFXData? BundleRewardVFXData { get; init; }
    public IdentifiedPurchasableItemData? IdentifiedPurchasableItemData { get; init; }
    public BriskoPurchasableProductData? BriskoPurchasableProductData { get; init; }

    public bool IsFree => Type == BundleNodeType.Free;
}

/// <summary>The colours of a panel's three areas, and of the glow around it.</summary>
public sealed record BundleRewardStyleData(Color Background, Color Header, Color Body)
{
    /// <summary>How wide the glow is.</summary>
    public float GlowOutlineIntensity { get; init; } = 25;

    public Color GlowOutlineColor { get; init; }
    public Vector2 GlowOutlineSize { get; init; } = new(Rectangle.Fill);
}

/// <param name="FrameVFXPrefab">Plays by itself for as long as it is seen.</param>
public sealed record BundleRewardVFXData(Template FrameVFXPrefab);
