namespace GameCore.UI.BodyPartsBuilder;

/// <param name="normalizedOffset">The joint, as a share of the picture's size from its lower left corner.</param>
public sealed class BodyPartPivotPreset(string partName, Vector2 normalizedOffset)
{
    public string PartName => partName;
    public Vector2 NormalizedOffset => normalizedOffset;

    /// <summary>Where the joint was put last.</summary>
    public Vector2 PivotLocalPosition { get; set; }
}
