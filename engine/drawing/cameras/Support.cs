using System.Numerics;

namespace Engine;

/// <summary>What lies or hangs on what: it goes and comes back with that.</summary>
internal static class Support
{
    private const float Knee = 0.3f; // of what is lower, nobody asks what holds it up
    private const float Sunk = 0.06f; // so deep it may lie in a board
    private const float Flat = 0.5f, Nail = 0.15f; // metres: nothing thicker hangs on one, and so far it may be from its wall

    /// <summary>Whether it was made to lie on something: a fire on its hearth begins there, though its piece stands on the ground.</summary>
    public static bool IsRaised(Mesh mesh) => mesh.Low.Y > Knee;

    /// <summary>
    /// Whether the other one lies on it, or on what lies there, or hangs on its side, and would hang in the air without it. What lies on its foot
    /// stays there.
    /// </summary>
    public static bool Holds(View view, View other) =>
        view != other && FootOf(other) is var foot && foot.Y > view.Object.Position.Y + view.FootHeight + Sunk && (Bears(view, foot) || HasOnNail(view, other));

    /// <summary>Whether anything of it is below that spot.</summary>
    public static bool Bears(View view, Vector3 foot)
    {
        if (view.Mesh is not { } mesh) return false;
        var place = view.Object.Position;
        if (foot.Y - place.Y < Knee || Vector3.Distance(foot, place) > mesh.Reach * view.Size) return false;
        return mesh.Meets(view.Object.ToLocal(foot + Vector3.UnitY * Sunk), view.Object.ToLocal(foot with { Y = place.Y + Knee }));
    }

    /// <summary>Whether a sign, a horseshoe or the like is flat against it.</summary>
    private static bool HasOnNail(View view, View other)
    {
        if (view.Mesh is not { } wall || other.Mesh is not { } mesh || !IsRaised(mesh)) return false;
        var size = mesh.High - mesh.Low;
        if (MathF.Min(size.X, size.Z) > Flat) return false;
        var middle = Vector3.Lerp(mesh.Low, mesh.High, 0.5f);
        if (Vector3.Distance(view.Object.Position, other.Object.ToWorld(middle)) > wall.Reach * view.Size) return false;
        var through = size.X < size.Z ? Vector3.UnitX * (size.X / 2 + Nail) : Vector3.UnitZ * (size.Z / 2 + Nail);
        return wall.Meets(InWall(middle - through), InWall(middle + through));

        Vector3 InWall(Vector3 spot) => view.Object.ToLocal(other.Object.ToWorld(spot));
    }

    private static Vector3 FootOf(View view) => view.Mesh is { } mesh && IsRaised(mesh)
        ? view.Object.ToWorld(Vector3.Lerp(mesh.Low, mesh.High, 0.5f) with { Y = mesh.Low.Y })
        : view.Object.Position;
}
