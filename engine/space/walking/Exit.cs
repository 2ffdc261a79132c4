using System.Numerics;

namespace Engine;

/// <summary>Where one can squeeze out of a region through a gap that the map counts as closed.</summary>
/// <param name="Inside">The last cell within.</param>
/// <param name="Corners">The way through the gap.</param>
/// <param name="Outside">The first cell beyond.</param>
internal sealed record Exit(int Inside, Vector2[] Corners, int Outside);
