using System.Numerics;

namespace Engine;

/// <summary>A way over free ground, from corner to corner. May be used again for the next search.</summary>
public sealed class Way
{
    /// <summary>From the start to the end, both included.</summary>
    public List<Vector3> Corners { get; } = new(32); // hardly any has more, so that a walker's next way needs no new memory

    /// <summary>Whether it leads to the goal, and not only as near as one can get.</summary>
    public bool IsComplete { get; internal set; }

    /// <summary>Which way it sets out; level, and 1 long.</summary>
    public Vector3 Beginning => Vector3.Normalize((Corners[1] - Corners[0]) with { Y = 0 });

    public float Length
    {
        get
        {
            var length = 0f;
            for (var i = 1; i < Corners.Count; i++) length += Vector3.Distance(Corners[i - 1], Corners[i]);
            return length;
        }
    }
}
