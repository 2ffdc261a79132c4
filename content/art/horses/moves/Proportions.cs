namespace Content.Art.Horses;

/// <summary>
/// What age does to the bones: each one's flesh and length is scaled along the horse's axes, without touching its children.
/// A foal has a big head, long thin legs, a short body and little hair.
/// </summary>
public sealed class Proportions
{
    /// <summary>How much of a foal's proportions a horse of a size has.</summary>
    private static readonly Curve YouthOfSize = new((0.45f, 1), (0.5f, 0.92f), (0.65f, 0.7f), (0.8f, 0.4f), (0.9f, 0.15f), (1, 0));

    private float _size;

    public readonly Vector3[] Scale = new Vector3[Skeleton.Count];
    public readonly Vector3[] Joint = new Vector3[Skeleton.Count]; // at rest, for these proportions
    public readonly Vector3[] Toe = new Vector3[4];

    public Proportions() => Fit(1);

    /// <summary>Takes the proportions that go with a size.</summary>
    public void Fit(float size)
    {
        if (MathF.Abs(size - _size) < 0.001f) return;
        _size = size;
        var youth = YouthOfSize.At(size);
        for (var i = 0; i < Scale.Length; i++)
        {
            var (bone, parent) = ((Bone)i, (int)Skeleton.Parent[i]);
            Scale[i] = bone >= Bone.SocketSaddle ? Scale[parent] : Vector3.Lerp(Vector3.One, Foal(bone), youth);
            Joint[i] = Joint[parent] + Scale[parent] * (Skeleton.Joint[i] - Skeleton.Joint[parent]);
        }
        // The hooves stand on the ground, so the hips rise with the legs.
        var lift = Pose.ToToe(this, 3).Y;
        for (var i = 1; i < Joint.Length; i++) Joint[i].Y -= lift;
        for (var leg = 0; leg < 4; leg++) Toe[leg] = Pose.ToToe(this, leg) with { Y = 0 };
    }

    private static Vector3 Foal(Bone bone) => bone switch
    {
        Bone.Root => Vector3.One,
        Bone.Hips or Bone.Spine or Bone.Chest => new(0.88f, 0.86f, 0.82f),
        Bone.Neck1 or Bone.Neck2 => new(0.86f, 0.84f, 0.84f),
        Bone.Head or Bone.LidL or Bone.LidR => new(1.24f, 1.2f, 1.08f),
        Bone.Jaw => new(1.15f, 1.1f, 1.0f),
        Bone.EarL or Bone.EarR => new(1.25f),
        Bone.Forelock => new(0.8f, 0.7f, 0.75f),
        Bone.Mane1 or Bone.Mane2 => new(0.62f, 0.7f, 0.8f),
        Bone.Tail1 or Bone.Tail2 or Bone.Tail3 => new(0.75f, 0.6f, 0.75f),
        Bone.HoofFL or Bone.HoofFR or Bone.HoofBL or Bone.HoofBR => new(0.95f),
        _ => new(0.88f, 1.16f, 0.88f), // the long bones of the legs
    };
}
