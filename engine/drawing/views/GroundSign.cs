namespace Engine;

/// <summary>What a mark on the ground tells: pay here, take or drop something here, stand here, or come close from any side. A shadow tells nothing.</summary>
public enum GroundSign { Pay, Take, Drop, Stand, Around, Shadow }
