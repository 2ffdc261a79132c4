using System.Numerics;

namespace Engine;

/// <summary>
/// A face, a price or the like, which the player has to see from near by: <see cref="SeeThrough"/> fades whatever stands before it,
/// however thin.
/// </summary>
public sealed class InSight : Component
{
    private const int Rows = 3;
    private const float Beside = 1; // metres

    /// <summary>From its object to the middle of what is seen, in the axes of the world.</summary>
    public Vector3 Offset { get; init; }

    /// <summary>Metres to each side of the middle.</summary>
    public required float HalfWidth { get; init; }

    /// <summary>Metres up and down from it.</summary>
    public float HalfHeight { get; init; }

    /// <summary>Whoever is shown himself, and hides nothing by that.</summary>
    public IReadOnlyList<SceneObject> Who { get; set; } = [];

    /// <summary>While a camera has come close to it, nobody else is seen so many metres around it, and around the line of sight.</summary>
    public float Stage { get; init; }

    /// <summary>All around has been built for being seen from one side, and the camera looks for no other.</summary>
    public bool HasOneSide { get; init; }

    /// <summary>A face that looks ahead is seen from no more than so many degrees to each side of that.</summary>
    public float SeenWithin { get; init; } = 180;

    /// <summary>So many metres from the followed one it begins to matter.</summary>
    public float Within { get; init; } = 5;

    /// <summary>If given, he has to be so near to one of these spots and not to itself: it matters to who works there, and to nobody who comes past.</summary>
    public Vector3[]? From { get; init; }

    /// <summary>The arrow points there: then it matters from wherever it is in the picture.</summary>
    public bool IsSought { get; set; }

    /// <summary>Whether it matters to a followed one there.</summary>
    internal bool IsNear(Vector3 followed)
    {
        if (IsSought || From == null) return Vector3.Distance(Object.Position, followed) < (IsSought ? SeeThrough.FarOff : Within);
        return IsAt(followed);
    }

    /// <summary>Whether he stands beside it, or where it is served.</summary>
    internal bool IsAt(Vector3 followed)
    {
        if (From == null) return Vector3.Distance(Object.Position, followed) < HalfWidth + Beside;
        foreach (var spot in From)
            if (Vector3.Distance(spot, followed) < Within) return true;
        return false;
    }

    public Vector3 Middle => Object.Position + Offset;

    /// <summary>So many points of it, spread over its width and height as they are seen from there.</summary>
    internal const int Parts = Rows * Rows;

    internal Vector3 Part(int number, Vector3 eye)
    {
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, Middle - eye));
        var (row, column) = Math.DivRem(number, Rows);
        return Middle + right * (HalfWidth * (column - 1)) + Vector3.UnitY * (HalfHeight * (row - 1));
    }

    /// <summary>How much of it looks away from there, from 0 to 1.</summary>
    internal float Averted(Vector3 eye)
    {
        const float Profile = 30; // degrees from where one still sees some of it to where one sees its back
        var aside = MathF.Abs(Angles.Between(Angles.YawOf(eye - Object.Position), Object.Yaw));
        return Math.Clamp((aside - SeenWithin) / Profile, 0, 1);
    }

    /// <summary>Whether any of it is hidden by that.</summary>
    internal bool IsBehind(View view, Vector3 eye)
    {
        for (var i = 0; i < Parts; i++)
            if (Cover.Meets(view, eye, Part(i, eye))) return true;
        return false;
    }

    /// <summary>Whether that belongs to who is shown.</summary>
    public bool IsOwn(SceneObject one)
    {
        foreach (var own in Who)
            if (Cover.IsPartOf(own, one)) return true;
        return false;
    }

    protected override void OnEnabled() => World.Views.InSight.Add(this);

    protected override void OnDisabled() => World.Views.InSight.Remove(this);
}
