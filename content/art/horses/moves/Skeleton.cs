/*
 * Holds the horse's rest pose in two tables indexed by bone number: the bone each one hangs on,
 * and where its joint lies in the horse's space. The static constructor fills both before other
 * code can read them, from entries for the middle and the right side, while Mirrored supplies the
 * left. Proportions.Fit and Pose.Solve walk these tables upward by number and read the parent's
 * result first, so a parent needs a lower number than its children.
 */
namespace Content.Art.Horses;

/// <summary>The bones at rest. Each has the axes of the horse, so a socket's things stand upright by themselves.</summary>
public static class Skeleton
{
    /// <summary>
    /// SocketTail has to stay the last bone, because this sizes the tables here and, through
    /// Pose.Length, the poses.
    /// </summary>
    public const int Count = (int)Bone.SocketTail + 1;
    public static readonly Bone[] Parent = new Bone[Count];
    public static readonly Vector3[] Joint = new Vector3[Count];

    static Skeleton()
    {
        Set(Bone.Hips, Bone.Root, 0, 1.08f, -0.36f);
        Set(Bone.Spine, Bone.Hips, 0, 1.08f, -0.08f);
        Set(Bone.Chest, Bone.Spine, 0, 1.08f, 0.16f);
        Set(Bone.Neck1, Bone.Chest, 0, 1.26f, 0.34f);
        Set(Bone.Neck2, Bone.Neck1, 0, 1.50f, 0.52f);
        Set(Bone.Head, Bone.Neck2, 0, 1.73f, 0.68f);
        Set(Bone.Jaw, Bone.Head, 0, 1.58f, 0.84f);
        Set(Bone.EarR, Bone.Head, 0.10f, 1.88f, 0.74f);
        Set(Bone.LidR, Bone.Head, Face.Eye.X, Face.Eye.Y, Face.Eye.Z);
        Set(Bone.Forelock, Bone.Head, 0, 1.92f, 0.74f);
        Set(Bone.Mane1, Bone.Neck1, 0, 1.50f, 0.24f);
        Set(Bone.Mane2, Bone.Neck2, 0, 1.80f, 0.48f);
        Set(Bone.Tail1, Bone.Hips, 0, 1.28f, -0.62f);
        Set(Bone.Tail2, Bone.Tail1, 0, 1.16f, -0.84f);
        Set(Bone.Tail3, Bone.Tail2, 0, 0.76f, -0.95f);
        Set(Bone.UpperLegFR, Bone.Chest, 0.165f, 1.12f, 0.27f);
        Set(Bone.LowerLegFR, Bone.UpperLegFR, 0.171f, 0.49f, 0.307f);
        Set(Bone.HoofFR, Bone.LowerLegFR, 0.168f, 0.15f, 0.30f);
        Set(Bone.UpperLegBR, Bone.Hips, 0.15f, 1.06f, -0.38f);
        Set(Bone.LowerLegBR, Bone.UpperLegBR, 0.168f, 0.50f, -0.527f);
        // Proportions.Fit measures its lift at this hoof. The toe lies 0.15 below the joint, so an
        // unscaled horse stands at 0.15 - 0.15 = 0 and is not moved.
        Set(Bone.HoofBR, Bone.LowerLegBR, 0.168f, 0.15f, -0.50f);
        Set(Bone.SocketSaddle, Bone.Spine, 0, 1.39f, -0.04f);
        Set(Bone.SocketBack, Bone.Chest, 0, 1.42f, 0.12f);
        Set(Bone.SocketNeck, Bone.Neck1, 0, 1.20f, 0.55f);
        Set(Bone.SocketForehead, Bone.Head, 0, 1.80f, 0.94f);
        Set(Bone.SocketTail, Bone.Tail1, 0, 1.30f, -0.68f);

        static void Set(Bone bone, Bone parent, float x, float y, float z)
        {
            Parent[(int)bone] = parent;
            Joint[(int)bone] = new(x, y, z);
            var other = bone.Mirrored();
            // The parent is mirrored too, so LowerLegFR on UpperLegFR also gives LowerLegFL on
            // UpperLegFL. A middle bone is its own mirror and just gets the same values twice.
            Parent[(int)other] = parent.Mirrored();
            Joint[(int)other] = new(other == bone ? x : -x, y, z);
        }
    }

    /// <summary>The bone that matches it on the other side of the body.</summary>
    public static Bone Mirrored(this Bone bone) => bone switch
    {
        Bone.EarL or Bone.LidL => bone + 1,
        Bone.EarR or Bone.LidR => bone - 1,
        >= Bone.UpperLegFL and <= Bone.HoofFL or >= Bone.UpperLegBL and <= Bone.HoofBL => bone + 3,
        >= Bone.UpperLegFR and <= Bone.HoofFR or >= Bone.UpperLegBR and <= Bone.HoofBR => bone - 3,
        _ => bone,
    };
}
