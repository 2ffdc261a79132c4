using System.Numerics;

namespace Engine;

/// <summary>Many small plants of one shape, in strips of one depth, each from left to right, so that only those in view are drawn.</summary>
/// <param name="Mesh">One plant.</param>
/// <param name="Plants">Where each stands, and a number from 0 to 1 that makes it differ from the others.</param>
/// <param name="Strips">Where each strip begins; one more at the end.</param>
/// <param name="Start">The z at which the first strip begins.</param>
/// <param name="Depth">Metres from one strip to the next.</param>
public sealed record Growth(Mesh Mesh, Vector4[] Plants, int[] Strips, float Start, float Depth);
