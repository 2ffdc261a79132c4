namespace Content.Art.Horses;

/// <summary>
/// What age and character do to the bones: each one's flesh and length is scaled along the horse's axes, without touching its children.
/// A foal has a big head, long thin legs, a short body and little hair. Among grown-up horses there are stout and slim ones,
/// with long or short necks, legs and heads.
/// </summary>
public sealed class Proportions
{
    /// <summary>How much of a foal's proportions a horse of a size has.</summary>
    private static readonly Curve YouthOfSize = new((0.45f, 1), (0.5f, 0.92f), (0.65f, 0.7f), (0.8f, 0.4f), (0.9f, 0.15f), (1, 0));

    private float _size, _character;

    public readonly Vector3[] Scale = new Vector3[Skeleton.Count];
    public readonly Vector3[] Joint = new Vector3[Skeleton.Count]; // at rest, for these proportions
    public readonly Vector3[] Toe = new Vector3[4];

    public Proportions() => Fit(1, 0);

    /// <summary>Takes the proportions that go with a size and a character.</summary>
    public void Fit(float size, float character)
    {
        if (MathF.Abs(size - _size) < 0.001f && character == _character) return;
        _size = size;
        _character = character;
        var youth = YouthOfSize.At(size);
        for (var i = 0; i < Scale.Length; i++)
        {
            var bone = (Bone)i;
            var parent = (int)Skeleton.Parent[i];
            Scale[i] = bone >= Bone.SocketSaddle ? Scale[parent] : Vector3.Lerp(Vector3.One, Foal(bone), youth) * Own(bone, character);
            Joint[i] = Joint[parent] + Scale[parent] * (Skeleton.Joint[i] - Skeleton.Joint[parent]);
        }
        // The hooves stand on the ground, so the hips rise with the legs.
        var lift = Pose.ToToe(this, 3).Y;
        for (var i = 1; i < Joint.Length; i++) Joint[i].Y -= lift;
        for (var leg = 0; leg < 4; leg++) Toe[leg] = Pose.ToToe(this, leg) with { Y = 0 };
    }

    /// <summary>Character 0 is built like the model.</summary>
    private static Vector3 Own(Bone bone, float character)
    {
        float stout = Trait(3), neck = Trait(7), legs = Trait(5), head = Trait(11);
        return bone switch
        {
            Bone.Root => Vector3.One,
            Bone.Hips or Bone.Spine or Bone.Chest => new(1 + 0.09f * stout, 1 + 0.06f * stout, 1 - 0.02f * stout),
            Bone.Neck1 or Bone.Neck2 => new(1 + 0.08f * stout, 1 + 0.07f * neck, 1 + 0.06f * stout),
            Bone.Head or Bone.LidL or Bone.LidR or Bone.Jaw => new(1 + 0.05f * head, 1 + 0.05f * head, 1 + 0.07f * head),
            Bone.EarL or Bone.EarR => new(1, 1 + 0.14f * neck, 1),
            Bone.Forelock or Bone.Mane1 or Bone.Mane2 => new(1, 1 + 0.12f * legs, 1),
            Bone.Tail1 or Bone.Tail2 or Bone.Tail3 => new(1 + 0.15f * head, 1 + 0.10f * legs, 1 + 0.15f * head),
            _ => new(1 + 0.10f * stout, 1 + 0.06f * legs, 1 + 0.10f * stout),
        };

        float Trait(int which) => MathF.Sin(2 * MathF.PI * which * character);
    }

    private static Vector3 Foal(Bone bone) => bone switch
    {
        Bone.Root => Vector3.One,
        Bone.Hips or Bone.Spine or Bone.Chest => new(0.88f, 0.86f, 0.82f),
        Bone.Neck1 or Bone.Neck2 => new(0.86f, 0.74f, 0.78f),
        Bone.Head or Bone.LidL or Bone.LidR => new(1.34f, 1.3f, 1.14f),
        Bone.Jaw => new(1.24f, 1.18f, 1.06f),
        Bone.EarL or Bone.EarR => new(1.25f),
        Bone.Forelock => new(0.8f, 0.7f, 0.75f),
        Bone.Mane1 or Bone.Mane2 => new(0.62f, 0.7f, 0.8f),
        Bone.Tail1 or Bone.Tail2 or Bone.Tail3 => new(0.75f, 0.6f, 0.75f),
        Bone.HoofFL or Bone.HoofFR or Bone.HoofBL or Bone.HoofBR => new(0.95f),
        _ => new(0.88f, 1.16f, 0.88f), // the long bones of the legs
    };
}
