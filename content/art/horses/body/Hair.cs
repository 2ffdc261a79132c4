using static Content.Art.Horses.Bone;

namespace Content.Art.Horses;

/// <summary>Mane, forelock and tail: thick locks that lie side by side.</summary>
public static class Hair
{
    private const float Soft = 0.02f;

    public static Clay Sculpt()
    {
        var clay = new Clay();
        // The mane grows from a crest between poll and withers and falls to the right, with shorter locks on the left.
        Knot[] crest =
        [
            new(0, 1.91f, 0.74f, 0.055f, Forelock), new(0, 1.915f, 0.63f, 0.075f, Mane2), new(0, 1.83f, 0.48f, 0.08f, Mane2),
            new(0, 1.70f, 0.35f, 0.075f, Mane1), new(0, 1.55f, 0.22f, 0.055f, Mane1), new(0, 1.42f, 0.09f, 0.02f, Chest),
        ];
        clay.Add(Part.Hair, Soft, crest);
        const int Locks = 9;
        for (var i = 0; i < Locks; i++)
        {
            var place = i * (crest.Length - 1.4f) / (Locks - 1) + 0.2f;
            var root = Vector3.Lerp(crest[(int)place].At, crest[(int)place + 1].At, place % 1);
            var bone = place < 1 ? Forelock : place < 3 ? Mane2 : place < 4 ? Mane1 : Chest;
            var length = 0.30f + 0.05f * MathF.Sin(i * 2.1f) - 0.012f * i;
            var left = 0.22f + 0.05f * MathF.Sin(i * 2.6f + 1);
            clay.Add(Part.Hair, Soft, new Vector3(0.25f, 0, 0), Lock(0.02f, 0.01f, 0, 0.05f), Lock(0.105f, -0.05f, 0, 0.062f), Lock(0.165f, -0.55f * length, 0.015f, 0.058f), Lock(0.18f, -length, 0.05f, 0.014f));
            clay.Add(Part.Hair, Soft, new Vector3(0.25f, 0, 0), Lock(-0.02f, 0, -0.03f, 0.05f), Lock(-0.11f, -0.05f, -0.03f, 0.064f), Lock(-0.165f, -0.5f * left, -0.01f, 0.052f), Lock(-0.175f, -left, 0.035f, 0.014f));

            Knot Lock(float x, float y, float z, float radius) => new(root + new Vector3(x, y, z), radius, bone);
        }
        // Forelock, between the ears and over the forehead.
        clay.Add(Part.Hair, Soft, new Knot(0, 1.93f, 0.70f, 0.055f, Forelock), new(0.01f, 1.965f, 0.81f, 0.07f, Forelock), new(0.03f, 1.89f, 0.94f, 0.055f, Forelock), new(0.055f, 1.76f, 1.01f, 0.014f, Forelock));
        clay.Add(Part.Hair, Soft, new Knot(-0.02f, 1.93f, 0.72f, 0.05f, Forelock), new(-0.04f, 1.95f, 0.83f, 0.055f, Forelock), new(-0.065f, 1.85f, 0.93f, 0.014f, Forelock));
        // Tail.
        clay.Add(Part.Hair, Soft, new Knot(0, 1.28f, -0.60f, 0.05f, Tail1), new(0, 1.30f, -0.73f, 0.075f, Tail1), new(0, 1.12f, -0.88f, 0.115f, Tail2), new(0, 0.82f, -0.95f, 0.125f, Tail2), new(0, 0.52f, -0.90f, 0.07f, Tail3), new(0.02f, 0.34f, -0.82f, 0.016f, Tail3));
        clay.Pair(Part.Hair, Soft, new Knot(0.03f, 1.2f, -0.80f, 0.06f, Tail1), new(0.075f, 1.0f, -0.92f, 0.09f, Tail2), new(0.10f, 0.75f, -0.94f, 0.085f, Tail2), new(0.09f, 0.50f, -0.92f, 0.016f, Tail3));
        clay.Add(Part.Hair, Soft, new Knot(0, 1.1f, -0.93f, 0.07f, Tail1), new(-0.02f, 0.85f, -1.03f, 0.08f, Tail2), new(-0.03f, 0.6f, -1.02f, 0.06f, Tail2), new(-0.02f, 0.42f, -0.96f, 0.016f, Tail3));
        return clay;
    }
}
