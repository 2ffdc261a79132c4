namespace GameModules.TextureFeatures;

/// <summary>Sides in pixels, of the whole and of each picture in it.</summary>
public readonly record struct AtlasSettings(int AtlasSize = 1024, int BlockSize = 128);
