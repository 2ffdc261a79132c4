using System.Numerics;

namespace Engine;

/// <summary>What a ray met. Without a collider it is the ground.</summary>
public readonly record struct RayHit(Vector3 Point, Vector3 Normal, float Distance, Collider? Collider, string Surface);
