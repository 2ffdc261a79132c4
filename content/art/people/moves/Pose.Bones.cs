/*
 * Turns the handles of a Pose into bone matrices. Hips, waist, chest and head are chained, each
 * built on the one before, and the face and plait hang on the head. Arms start from the finished
 * chest and legs from the finished hips, so the trunk has to come first. Reach places the two long
 * bones of a limb, and Arm and Leg then set the hand or foot where it ended. PersonSkeleton.Solve
 * adjusts the handles for looking and reaching before it calls this.
 */
namespace Content.Art.People;

// From the handles to the bones.
public partial record struct Pose
{
    /// <summary>Fills one matrix for each bone, each from the model as it was made to the model in this pose.</summary>
    public readonly void Solve(Span<Matrix4x4> bones)
    {
        // Row vectors: the left factor acts first, so the hips turn about their own joint and are
        // then moved.
        bones[Bone.Hips] = Turn(Bone.Hips, HipsTurn) * Matrix4x4.CreateTranslation(Hips);
        // Half the bend goes here and half to the chest, which curves the back. Pose.ToChest
        // repeats this product, so change both together.
        bones[Bone.Waist] = Turn(Bone.Waist, Bend / 2) * bones[Bone.Hips];
        bones[Bone.Chest] = Turn(Bone.Chest, Bend / 2) * bones[Bone.Waist];
        bones[Bone.Head] = Turn(Bone.Head, Head) * bones[Bone.Chest];
        var head = bones[Bone.Head];
        bones[Bone.Eyes] = Matrix4x4.CreateScale(1, 1 - 0.88f * Blink, 1, Skeleton.Joint[Bone.Eyes]) * head;
        bones[Bone.LeftBrow] = Turn(Bone.LeftBrow, new(0, 0, -0.5f * Frown)) * Matrix4x4.CreateTranslation(0, -0.02f * Frown, 0) * head;
        bones[Bone.RightBrow] = Turn(Bone.RightBrow, new(0, 0, 0.5f * Frown)) * Matrix4x4.CreateTranslation(0, -0.02f * Frown, 0) * head;
        bones[Bone.Smile] = Matrix4x4.CreateTranslation(0, (Smile > 0 ? 0.014f : 0.03f) * Smile, 0) * head;
        bones[Bone.Jaw] = Matrix4x4.CreateTranslation(0, -0.042f * Mouth, 0) * head;
        bones[Bone.Plait] = Turn(Bone.Plait, new(Plait.Y, 0, Plait.X)) * head;
        bones[Bone.PlaitEnd] = Turn(Bone.PlaitEnd, new(Plait.Y, 0, Plait.X)) * bones[Bone.Plait];
        Arm(bones, Bone.LeftArm, LeftHand, -1);
        Arm(bones, Bone.RightArm, RightHand, 1);
        Leg(bones, Bone.LeftLeg, LeftFoot, -1);
        Leg(bones, Bone.RightLeg, RightFoot, 1);
        // Squash comes last and scales about the model's origin, so what stands at y = 0 stays
        // there. 0.2 gives 0.8 of the height and 1.1 of the width.
        if (Squash == 0) return;
        var squash = Matrix4x4.CreateScale(1 + Squash / 2, 1 - Squash, 1 + Squash / 2);
        foreach (ref var bone in bones) bone *= squash;
    }

    private static Matrix4x4 Turn(int bone, Vector3 turn)
    {
        var matrix = Matrix4x4.CreateFromYawPitchRoll(turn.Y, turn.X, turn.Z);
        // Puts the joint back where the rotation took it from, so that the bone turns about its
        // joint and not about the origin.
        matrix.Translation = Skeleton.Joint[bone] - Vector3.TransformNormal(Skeleton.Joint[bone], matrix);
        return matrix;
    }

    private static void Arm(Span<Matrix4x4> bones, int arm, in Hand hand, int side)
    {
        var chest = bones[Bone.Chest];
        // Only the direction counts. Elbow 0 points it down and back, (0.2, -0.55, -0.6) on the
        // right; Elbow 1 gives (1.2, 0.45, -0.6), out and up.
        var elbow = Vector3.TransformNormal(new(side * (0.2f + hand.Elbow), hand.Elbow - 0.55f, -0.6f), chest);
        Reach(bones, arm, Vector3.Transform(Skeleton.Joint[arm], chest), Vector3.Transform(hand.Position, chest), elbow, -Vector3.UnitZ, out var along, out var wrist);

        // The fist holds its stick as asked, and otherwise goes on along the forearm.
        var grip = Vector3.Normalize(Vector3.TransformNormal(hand.Grip, chest));
        var made = Skeleton.Joint[arm + 2] - Skeleton.Joint[arm + 1];
        bones[arm + 2] = Joint(Skeleton.Joint[arm + 2], Frame(Vector3.UnitZ, made), Frame(grip, along), wrist);
    }

    private static void Leg(Span<Matrix4x4> bones, int leg, in Foot foot, int side)
    {
        var made = Skeleton.Joint[leg + 2];
        var sole = new Vector3(made.X, 0, made.Z + (foot.Pitch > 0 ? 0.1f : -0.06f)); // it rolls over the ball or over the heel
        // Pitches about the sole point, then yaws about the spot under the ankle and moves that
        // spot to foot.Position. The hips play no part, so a foot stays planted while they sway.
        var matrix = Matrix4x4.CreateTranslation(-sole) * Matrix4x4.CreateRotationX(foot.Pitch) * Matrix4x4.CreateTranslation(0, 0, sole.Z - made.Z)
            * Matrix4x4.CreateRotationY(foot.Yaw) * Matrix4x4.CreateTranslation(foot.Position);
        var hips = bones[Bone.Hips];
        var ankle = Vector3.Transform(made, matrix);
        var (sin, cos) = MathF.SinCos(foot.Yaw / 2);
        var knee = Vector3.TransformNormal(new(side * foot.Knee + sin, 0, cos), hips);
        Reach(bones, leg, Vector3.Transform(Skeleton.Joint[leg], hips), ankle, knee, Vector3.UnitZ, out _, out var reached);
        // If the leg is too short for the target, the foot moves back by what is missing and stays
        // joined to the shin.
        matrix.Translation += reached - ankle;
        bones[leg + 2] = matrix;
    }

    /// <summary>Bends a limb of two bones so that its end reaches the target, as far as it can.</summary>
    private static void Reach(Span<Matrix4x4> bones, int bone, Vector3 root, Vector3 target, Vector3 outward, Vector3 madeOutward, out Vector3 along, out Vector3 end)
    {
        Vector3 a = Skeleton.Joint[bone], b = Skeleton.Joint[bone + 1], c = Skeleton.Joint[bone + 2];
        float upper = Vector3.Distance(a, b), lower = Vector3.Distance(b, c);
        // Never zero, since the cosine below divides by it, and never quite the full length, so
        // the limb keeps a slight bend.
        var distance = Math.Clamp(Vector3.Distance(root, target), 0.05f, (upper + lower) * 0.998f);
        var direction = Vector3.Normalize(target - root);
        var aside = Vector3.Normalize(outward - direction * Vector3.Dot(outward, direction));
        // Law of cosines, for the angle at the root. With both bones and the distance 0.3 it is
        // 0.09 / 0.18 = 0.5, or 60 degrees.
        var cos = Math.Clamp((upper * upper + distance * distance - lower * lower) / (2 * upper * distance), -1, 1);
        var middle = root + upper * (direction * cos + aside * MathF.Sqrt(1 - cos * cos));
        end = root + direction * distance;
        along = end - middle;
        bones[bone] = Joint(a, Frame(b - a, madeOutward), Frame(middle - root, aside), root);
        bones[bone + 1] = Joint(b, Frame(c - b, madeOutward), Frame(along, aside), middle);
    }

    /// <summary>Turns what lies about a joint from one frame into another and puts the joint where it now is.</summary>
    private static Matrix4x4 Joint(Vector3 joint, in Matrix4x4 made, in Matrix4x4 posed, Vector3 position)
    {
        // The axes of a frame are perpendicular and of length 1, so the transpose is its inverse.
        var matrix = Matrix4x4.Transpose(made) * posed;
        matrix.Translation = position - Vector3.TransformNormal(joint, matrix);
        return matrix;
    }

    private static Matrix4x4 Frame(Vector3 along, Vector3 aside)
    {
        var x = Vector3.Normalize(along);
        // Keeps only the part of aside at right angles to along; the two must not be parallel, or
        // nothing is left to normalize.
        var y = Vector3.Normalize(aside - x * Vector3.Dot(aside, x));
        var z = Vector3.Cross(x, y);
        return new(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1);
    }
}
