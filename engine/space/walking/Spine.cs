using System.Numerics;

namespace Engine;

/// <summary>Where a long body stands, and how much room walkers need to each side of its spine.</summary>
internal readonly record struct Spine(Vector2 Back, Vector2 Front, float Room);
