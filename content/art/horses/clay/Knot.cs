namespace Content.Art.Horses;

/// <summary>A point on a limb: where it is, how thick the limb is there, and which bone moves it.</summary>
public readonly record struct Knot(Vector3 At, float Radius, Bone Bone)
{
    public Knot(float x, float y, float z, float radius, Bone bone) : this(new Vector3(x, y, z), radius, bone) { }
}
