namespace Content.Plays;

/// <summary>Looks for what is still there though the thing that it lay on or hung on has made room.</summary>
internal sealed class LeftInAir(World world)
{
    private const float Raised = 0.5f; // metres: it was made to lie on something or to hang
    private const float Near = 0.1f; // metres, from it to what holds it

    private static readonly Vector3[] Sides = [-Vector3.UnitY, Vector3.UnitX, -Vector3.UnitX, Vector3.UnitZ, -Vector3.UnitZ];

    public IEnumerable<string> Find()
    {
        var standing = world.All<View>().FindAll(static view => view is { ShadesGround: true, IsWorking: true, Mesh: not null });
        var gone = standing.FindAll(static view => view.Opacity <= 0);
        if (gone.Count == 0) yield break;
        foreach (var one in standing)
        {
            if (one.Opacity < 1 || one.Mesh!.Low.Y < Raised) continue;
            if (gone.Find(other => IsAboveFoot(one, other) && Touches(one, other)) is not { } lost) continue;
            if (!standing.Exists(other => other != one && other.Opacity > 0 && Touches(one, other)))
                yield return $"{one.Object.Path} hangs in the air where {lost.Object.Path} was";
        }
    }

    private static bool IsAboveFoot(View one, View other) => one.Object.ToWorld(one.Mesh!.Low).Y > other.Object.Position.Y + other.FootHeight;

    /// <summary>Whether the other one is right below its middle, or right beside it.</summary>
    private static bool Touches(View one, View other)
    {
        var (low, high) = (one.Mesh!.Low, one.Mesh.High);
        var (middle, half) = ((low + high) / 2, (high - low) / 2 + new Vector3(Near));
        if (Vector3.Distance(one.Object.ToWorld(middle), other.Object.Position) > other.Mesh!.Reach + half.Length()) return false;
        return Array.Exists(Sides, side => other.Mesh.Meets(InOther(middle), InOther(middle + side * half)));

        Vector3 InOther(Vector3 spot) => other.Object.ToLocal(one.Object.ToWorld(spot));
    }
}
