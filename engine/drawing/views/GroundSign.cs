namespace Engine;

/// <summary>What a mark on the ground tells: pay here, take or drop something here, stand here, or come close from any side.</summary>
public enum GroundSign { Pay, Take, Drop, Stand, Around }
