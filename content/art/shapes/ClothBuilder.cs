using System.Runtime.CompilerServices;

namespace Content.Art.Shapes;

/// <summary>
/// Makes rounded meshes in code. Limbs are melted into a soft form (this file), cloth, skin and hair are wrapped around it
/// (ClothBuilder.Wraps.cs), and simple things are turned and bent (ClothBuilder.Shapes.cs). <paramref name="parents"/>, when given,
/// keeps a limb from pulling at skin that belongs to a distant bone.
/// </summary>
public sealed partial class ClothBuilder(int[]? parents = null) : ShapeBuilder
{
    private readonly record struct Limb(Vector3 A, Vector3 Along, float Radius, float Growth, float InverseLength, int Bone)
    {
        public float Distance(Vector3 p)
        {
            var t = Math.Clamp(Vector3.Dot(p - A, Along) * InverseLength, 0, 1);
            return (p - A - Along * t).Length() - Radius - Growth * t;
        }
    }

    private readonly List<Limb> _limbs = [], _holes = [], _solid = [];
    private Limb[] _form = [], _carved = [];
    private float _blend;

    /// <summary>A tapered limb. Limbs are only gathered here; <see cref="Form"/> melts them.</summary>
    public ClothBuilder Add(Vector3 a, Vector3 b, float radiusA, float radiusB, int bone = 0)
    {
        _limbs.Add(Make(a, b, radiusA, radiusB, bone));
        return this;
    }

    public ClothBuilder Ball(Vector3 centre, float radius, int bone = 0) => Add(centre, centre, radius, radius, bone);

    /// <summary>Takes a ball away from the next form.</summary>
    public ClothBuilder Carve(Vector3 centre, float radius)
    {
        _holes.Add(Make(centre, centre, radius, radius, 0));
        return this;
    }

    private static Limb Make(Vector3 a, Vector3 b, float radiusA, float radiusB, int bone) =>
        new(a, b - a, radiusA, radiusB - radiusA, a == b ? 0 : 1 / Vector3.DistanceSquared(a, b), bone);

    /// <summary>Melts the gathered limbs into the form that everything is wrapped around from now on. What lies deep in a solid form is dropped in the end.</summary>
    public ClothBuilder Form(float blend, bool solid = true)
    {
        _form = [.. _limbs];
        _carved = [.. _holes];
        _blend = blend;
        if (solid) _solid.AddRange(_limbs);
        _limbs.Clear();
        _holes.Clear();
        return this;
    }

    /// <summary>How far a point lies outside the form.</summary>
    private float Distance(Vector3 p)
    {
        var outside = Melted(_form, p, _blend);
        return _carved.Length == 0 ? outside : -SoftLeast(-outside, Melted(_carved, p, _blend), 0.012f);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // a second is too short for the compiler to find out by itself
    private static float Melted(Limb[] limbs, Vector3 p, float blend)
    {
        var distance = limbs[0].Distance(p);
        for (var i = 1; i < limbs.Length; i++) distance = SoftLeast(distance, limbs[i].Distance(p), blend);
        return distance;
    }

    private static float SoftLeast(float a, float b, float blend)
    {
        var h = MathF.Max(blend * 4 - MathF.Abs(a - b), 0);
        return MathF.Min(a, b) - h * h / (blend * 16);
    }

    /// <summary>The direction that leads out of the form.</summary>
    private Vector3 Slope(Vector3 p)
    {
        const float d = 0.004f;
        var here = Distance(p);
        return Vector3.Normalize(new(Distance(p + new Vector3(d, 0, 0)) - here, Distance(p + new Vector3(0, d, 0)) - here, Distance(p + new Vector3(0, 0, d)) - here));
    }

    /// <summary>What a vertex follows: the bones of the limbs around a point, half and half where two of them meet.</summary>
    private uint Follow(Vector3 around)
    {
        var nearest = 0;
        var least = float.MaxValue;
        var second = 0;
        var next = float.MaxValue;
        foreach (var limb in _form)
            if (limb.Distance(around) is var distance && distance < least)
            {
                nearest = limb.Bone;
                least = distance;
            }
        foreach (var limb in _form)
            if (Touch(limb.Bone, nearest) && limb.Distance(around) is var distance && distance < next)
            {
                second = limb.Bone;
                next = distance;
            }
        return Vertex.PackSkin(nearest, second, 0.5f * Math.Clamp(1 - (next - least) / 0.08f, 0, 1));
    }

    private bool Touch(int bone, int other) => bone != other && (parents == null || parents[bone] == other || parents[other] == bone);
}
