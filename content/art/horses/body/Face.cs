namespace Content.Art.Horses;

/// <summary>Places of the face that shape, paint and bones share. The right side; the left one mirrors it.</summary>
public static class Face
{
    public static readonly Vector3 Eye = new(0.124f, 1.735f, 0.915f), Nose = new(0, 1.51f, 1.17f);
    public static readonly Vector3 Sight = Vector3.Normalize(new(0.83f, 0.22f, 0.55f));
    public static readonly Vector3 Brow = Vector3.Normalize(Vector3.Cross(Sight, Vector3.Cross(new(0.10f, 1, 0.12f), Sight)));
    public static readonly Vector3 LidAxis = Vector3.Cross(Brow, Sight);
    public const float EyeSize = 0.072f;
}
