namespace Content.Art.People;

/// <summary>Where the joints lie while a person is made: upright on y = 0, looking along +z, arms half raised.</summary>
public static class Skeleton
{
    public static readonly int[] Parent =
    [
        -1, Bone.Hips, Bone.Waist, Bone.Chest, Bone.Head, Bone.Head, Bone.Head, Bone.Head, Bone.Head, Bone.Head, Bone.Plait,
        Bone.Chest, Bone.LeftArm, Bone.LeftElbow, Bone.Chest, Bone.RightArm, Bone.RightElbow,
        Bone.Hips, Bone.LeftLeg, Bone.LeftKnee, Bone.Hips, Bone.RightLeg, Bone.RightKnee,
    ];

    /// <summary>The middle of the head.</summary>
    public static readonly Vector3 Face = new(0, 1.335f, 0);

    public static readonly Vector3[] Joint =
    [
        new(0, 0.64f, 0), new(0, 0.75f, 0), new(0, 0.89f, 0), new(0, 1.1f, 0), // hips, waist, chest, head
        Face + new Vector3(0, -0.015f, 0.2f), Face + new Vector3(-0.085f, 0.06f, 0.19f), Face + new Vector3(0.085f, 0.06f, 0.19f), // eyes, brows
        Face + new Vector3(0, -0.1f, 0.2f), Face + new Vector3(0, -0.1f, 0.2f), // smile, jaw
        Face + new Vector3(0, -0.08f, -0.2f), Face + new Vector3(0, -0.28f, -0.23f), // plait
        .. Arm(-1), .. Arm(1), .. Leg(-1), .. Leg(1),
    ];

    private static Vector3[] Arm(int side) => [new(side * 0.142f, 0.998f, 0), new(side * 0.272f, 0.833f, 0), new(side * 0.387f, 0.686f, 0)];

    private static Vector3[] Leg(int side) => [new(side * 0.085f, 0.62f, 0), new(side * 0.095f, 0.355f, 0.012f), new(side * 0.1f, 0.09f, 0)];

    /// <summary>Where a hand holds a tool: the tool stands along its y axis, with its edge toward z.</summary>
    public static Matrix4x4 Held(int hand)
    {
        var fingers = Vector3.Normalize(Joint[hand] - Joint[hand - 1]);
        var (y, z) = (Vector3.UnitZ, fingers);
        var x = Vector3.Cross(y, z);
        var fist = Joint[hand] + fingers * 0.055f;
        return new Matrix4x4(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, fist.X, fist.Y, fist.Z, 1);
    }
}
