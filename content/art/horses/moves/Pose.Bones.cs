namespace Content.Art.Horses;

// From the numbers to the bones.
public readonly ref partial struct Pose
{
    /// <summary>Works out each bone's turn and place in the horse's space.</summary>
    public void Solve(Proportions build, Span<Quaternion> turns, Span<Vector3> places, Sway? sway = null)
    {
        turns[0] = Quaternion.Identity;
        places[0] = default;
        for (var i = 1; i < Skeleton.Count; i++)
        {
            var bone = (Bone)i;
            var parent = (int)Skeleton.Parent[i];
            if (bone is >= Bone.UpperLegFL and <= Bone.HoofBR) continue;
            places[i] = places[parent] + Vector3.Transform(build.Joint[i] - build.Joint[parent], turns[parent]);
            if (bone == Bone.Hips) places[i] += Body;
            turns[i] = Turn[i] == default ? turns[parent] : turns[parent] * bone switch
            {
                Bone.LidL => Quaternion.CreateFromAxisAngle(Face.LidAxis * new Vector3(1, -1, -1), Turn[i].X),
                Bone.LidR => Quaternion.CreateFromAxisAngle(Face.LidAxis, Turn[i].X),
                _ => Quaternion.CreateFromYawPitchRoll(Turn[i].Y, Turn[i].X, Turn[i].Z),
            };
            sway?.Swing(bone, places[i], ref turns[i]);
        }
        for (var leg = 0; leg < 4; leg++) SolveLeg(build, leg, turns, places);
    }

    private void SolveLeg(Proportions build, int leg, Span<Quaternion> turns, Span<Vector3> places)
    {
        int upper = (int)Bone.UpperLegFL + 3 * leg, lower = upper + 1, hoof = upper + 2, parent = (int)Skeleton.Parent[upper];
        var shoulder = places[parent] + Vector3.Transform(build.Joint[upper] - build.Joint[parent], turns[parent]);
        turns[hoof] = Quaternion.CreateFromAxisAngle(Vector3.UnitX, Hoof[leg].W);
        var fetlock = build.Toe[leg] + Hoof[leg].AsVector3() - Vector3.Transform(build.Scale[hoof] * ToeOfHoof, turns[hoof]);

        // The knee is where both bones meet: in front of the line for front legs, behind it for hind legs.
        Vector3 upperRest = build.Joint[lower] - build.Joint[upper], lowerRest = build.Joint[hoof] - build.Joint[lower];
        float a = upperRest.Length(), b = lowerRest.Length(), reach = Vector3.Distance(shoulder, fetlock);
        var fit = Math.Clamp(reach / Vector3.Distance(build.Joint[upper], build.Joint[hoof]), 0.95f, 1); // a leg gives in a little before it bends
        (a, b) = (a * fit, b * fit);
        var along = (fetlock - shoulder) / reach;
        var bend = Vector3.Normalize(Vector3.Cross(along, Vector3.UnitX)) * (leg < 2 ? 1 : -1);
        var knee = shoulder + along * (reach * a / (a + b)); // a leg that is too short stretches a little
        if (reach < a + b)
        {
            var foot = (a * a - b * b + reach * reach) / (2 * reach);
            knee = shoulder + along * foot + bend * MathF.Sqrt(MathF.Max(a * a - foot * foot, 0));
        }
        places[upper] = shoulder;
        places[lower] = knee;
        places[hoof] = fetlock;
        turns[upper] = Between(upperRest, knee - shoulder);
        turns[lower] = Between(lowerRest, fetlock - knee);
    }

    /// <summary>The shortest turn from one direction to another.</summary>
    public static Quaternion Between(Vector3 from, Vector3 to) =>
        Quaternion.Normalize(new(Vector3.Cross(from, to), from.Length() * to.Length() + Vector3.Dot(from, to)));

    /// <summary>One matrix for each bone, from the horse as it was made to the horse in its pose.</summary>
    public static void Write(Proportions build, ReadOnlySpan<Quaternion> turns, ReadOnlySpan<Vector3> places, Span<Matrix4x4> bones)
    {
        for (var i = 0; i < places.Length; i++)
        {
            var matrix = Matrix4x4.CreateFromQuaternion(turns[i]);
            matrix.X *= build.Scale[i].X;
            matrix.Y *= build.Scale[i].Y;
            matrix.Z *= build.Scale[i].Z;
            matrix.Translation = places[i] - Vector3.TransformNormal(Skeleton.Joint[i], matrix);
            bones[i] = matrix;
        }
    }
}
