using Content.Tables;

namespace Content;

/// <summary>Stored games that come with this one, for testers.</summary>
public static class ShippedPresets
{
    public static IBuiltInSavePresetsCatalog Open() => new StreamingAssetsSavePresetsCatalog(static name => Texts.Open($"SavePresets/{name}"));
}
