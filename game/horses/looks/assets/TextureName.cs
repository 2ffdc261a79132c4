namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>The first and the second coat.</summary>
public enum TextureName { Texture_0, Texture_1 }
