/*
 * Builds the horse in two steps: Sculpt blends chains of knots into one Clay, and Skin turns that
 * clay into a mesh and adds ears, eyes and lids. Modelled keeps the clay after that, because the
 * mane, the saddle and the bells are fitted to it as well. A change of shape here therefore
 * reaches them too.
 */
using static Content.Art.Horses.Bone;
using static Content.Art.Horses.Part;

namespace Content.Art.Horses;

/// <summary>The horse's shape, as a recipe of limbs. It looks along +z and stands on y = 0.</summary>
public static class Body
{
    /// <summary>
    /// Shared by the barrel and the skull, so a change alters both; the neck has a value of its
    /// own.
    /// </summary>
    private static readonly Vector3 Slim = new(0.08f, 0, 0);

    /// <summary>
    /// A knot is a place, a radius and the bone it follows; a chain changes bones where the limb
    /// bends, as at the knee between y = 0.56 and 0.47. Pairs are written for the right side, at
    /// positive x with right-hand bones. The lowest hoof knots, at y = 0.01 with radius 0.11, would
    /// reach down to -0.10, and Floor cuts them flat at 0.
    /// </summary>
    public static Clay Sculpt() => new Clay { Floor = 0 }
        // Barrel, rump, withers and breast.
        .Add(Fur, 0.05f, Slim, new Knot(0, 1.12f, -0.44f, 0.25f, Hips), new(0, 1.10f, -0.24f, 0.295f, Hips), new(0, 1.07f, -0.02f, 0.32f, Spine), new(0, 1.06f, 0.20f, 0.325f, Chest), new(0, 1.08f, 0.36f, 0.28f, Chest))
        .Pair(Fur, 0.09f, new Knot(0.11f, 1.14f, -0.42f, 0.24f, Hips))
        .Add(Fur, 0.12f, new Knot(0, 1.25f, 0.12f, 0.15f, Chest), new(0, 1.28f, 0.24f, 0.15f, Chest))
        .Pair(Fur, 0.07f, new Knot(0.105f, 1.05f, 0.41f, 0.20f, Chest))
        // Neck.
        .Add(Fur, 0.12f, new Vector3(0.22f, 0, 0), new Knot(0, 1.14f, 0.27f, 0.30f, Chest), new(0, 1.37f, 0.43f, 0.265f, Neck1), new(0, 1.58f, 0.58f, 0.225f, Neck2), new(0, 1.74f, 0.70f, 0.185f, Head))
        // Skull, cheeks, nose and chin.
        .Add(Fur, 0.06f, Slim, new Knot(0, 1.79f, 0.79f, 0.178f, Head), new(0, 1.71f, 0.90f, 0.155f, Head), new(0, 1.60f, 1.02f, 0.120f, Head), new(0, 1.525f, 1.10f, 0.112f, Head))
        .Pair(Fur, 0.05f, new Knot(0.065f, 1.66f, 0.81f, 0.13f, Head))
        .Add(Muzzle, 0.05f, new Knot(0, 1.54f, 0.96f, 0.08f, Jaw), new(0, 1.452f, 1.06f, 0.068f, Jaw))
        .Pair(Muzzle, 0.05f, new Knot(0.048f, 1.54f, 1.145f, 0.068f, Head))
        // Front legs and hind legs.
        .Pair(Fur, 0.06f, new Knot(0.17f, 1.14f, 0.27f, 0.17f, UpperLegFR), new(0.185f, 1.00f, 0.315f, 0.165f, UpperLegFR), new(0.178f, 0.82f, 0.305f, 0.130f, UpperLegFR), new(0.172f, 0.56f, 0.31f, 0.082f, UpperLegFR), new(0.17f, 0.47f, 0.312f, 0.080f, LowerLegFR), new(0.168f, 0.29f, 0.297f, 0.053f, LowerLegFR), new(0.168f, 0.155f, 0.30f, 0.070f, HoofFR))
        .Pair(Fur, 0.06f, new Knot(0.145f, 1.10f, -0.41f, 0.23f, UpperLegBR), new(0.185f, 0.88f, -0.37f, 0.18f, UpperLegBR), new(0.172f, 0.67f, -0.45f, 0.112f, UpperLegBR), new(0.168f, 0.55f, -0.53f, 0.082f, UpperLegBR), new(0.168f, 0.48f, -0.535f, 0.078f, LowerLegBR), new(0.168f, 0.29f, -0.507f, 0.053f, LowerLegBR), new(0.168f, 0.155f, -0.50f, 0.070f, HoofBR))
        .Pair(Hoof, 0.02f, new Knot(0.168f, 0.10f, 0.32f, 0.082f, HoofFR), new(0.168f, 0.01f, 0.345f, 0.110f, HoofFR))
        .Pair(Hoof, 0.02f, new Knot(0.168f, 0.10f, -0.48f, 0.082f, HoofBR), new(0.168f, 0.01f, -0.455f, 0.110f, HoofBR));

    /// <summary>Pointed leaves, hollow in front. They get a finer mesh than the body.</summary>
    public static Clay Ears() => new Clay()
        .Pair(Fur, 0.03f, new Vector3(0.1f, 0, 0.4f), new Knot(0.095f, 1.87f, 0.74f, 0.05f, EarR), new(0.125f, 1.97f, 0.74f, 0.068f, EarR), new(0.15f, 2.07f, 0.755f, 0.045f, EarR), new(0.16f, 2.15f, 0.775f, 0.01f, EarR))
        .Dent(0.02f, default, new Knot(0.125f, 1.93f, 0.815f, 0.035f, EarR), new(0.14f, 2.0f, 0.81f, 0.04f, EarR), new(0.157f, 2.11f, 0.80f, 0.01f, EarR));

    public static Skin Skin(Clay body, Clay hair)
    {
        // The weight favours the head with 2.2 and the hooves with 1.6 over the rest with 1. Both
        // limits must hold for the head: the neck knot at y = 1.58, z = 0.58 still gets 1.
        var skin = new Skin().Add(body, 0.028f, 2900, p => p.Y > 1.4f && p.Z > 0.7f ? 2.2f : p.Y < 0.2f ? 1.6f : 1, null, hair);
        skin.Add(Ears(), 0.016f, 320, null, body);
        foreach (var side in new[] { 1, -1 })
        {
            var mirror = new Vector3(side, 1, 1);
            Vector3 eye = Face.Eye * mirror, sight = Face.Sight * mirror;
            // Positive x is the right side, as in the pairs of Sculpt.
            var lid = side > 0 ? LidR : LidL;
            const float R = Face.EyeSize;
            skin.Peel(Eye, Head, eye, sight, Face.Brow * mirror, (-80, R), (-40, R), (0, R), (40, R), (80, R));
            // The upper lid has a bone of its own, so it can close while the eyeball stays with
            // the head. It starts on the ball at 44 degrees and rises at once to 1.12 R, which
            // gives the lid a thick edge.
            skin.Peel(Lid, lid, eye, sight, Face.Brow * mirror, (44, R), (45, R * 1.12f), (80, R * 1.13f), (110, R * 1.12f), (140, R * 1.1f), (170, R * 1.08f));
            // The lower lid belongs to the head and doesn't move against it. It meets the ball at
            // -54, so the open eye spans 98 degrees, up to the upper lid's 44.
            skin.Peel(Lid, Head, eye, sight, Face.Brow * mirror, (-120, R * 1.02f), (-85, R * 1.08f), (-55, R * 1.06f), (-54, R));
        }
        return skin;
    }
}
