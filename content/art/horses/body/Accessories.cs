/*
 * Models the pieces a horse can wear and says where each one sits. Modelled.Meshes runs every
 * recipe in All on the finished clay of the horse and names the mesh after its key, while
 * HorseArt.Seat looks up the same key in Seats, so a new piece needs an entry in both. Soft shapes
 * are blended as Clay and then added to a Skin; leaves, balls, straps and turned shapes go onto
 * the Skin directly. The knots here all name Root, as accessories are laid with followsBones:
 * false and move as a whole with their seat.
 */
using static Content.Art.Horses.Bone;
using static Content.Art.Horses.Part;

namespace Content.Art.Horses;

/// <summary>What can hang on a horse. Each piece is modelled around its own origin.</summary>
public static class Accessories
{
    /// <summary>
    /// The keys share one dictionary with the saddles in HorseArt, so an id that a saddle already
    /// has would throw there. Only the bells read the clay they are given.
    /// </summary>
    public static readonly Dictionary<string, Func<Clay, Skin>> All = new()
    {
        ["acc_flower"] = _ => Flower(),
        ["acc_feather"] = _ => Feather(),
        ["acc_ribbon"] = _ => Ribbon(),
        ["acc_bells"] = body => Bells(body),
        ["acc_horn"] = _ => Horn(),
        ["acc_crown"] = _ => Crown(),
        ["acc_wings"] = _ => Wings(),
    };

    /// <summary>The bone that each hangs on, and its place there.</summary>
    public static readonly Dictionary<string, (Bone Bone, Matrix4x4 Offset)> Seats = new()
    {
        ["acc_flower"] = (EarR, Matrix4x4.CreateFromYawPitchRoll(0.85f, -0.5f, 0) * Matrix4x4.CreateTranslation(0.06f, 0.02f, 0.095f)),
        ["acc_feather"] = (EarL, Matrix4x4.CreateFromYawPitchRoll(-0.5f, -0.75f, 0.35f) * Matrix4x4.CreateTranslation(-0.02f, 0.02f, -0.05f)),
        ["acc_ribbon"] = (SocketTail, Matrix4x4.CreateFromYawPitchRoll(MathF.PI, 0.5f, 0) * Matrix4x4.CreateTranslation(0, 0.06f, -0.03f)),
        ["acc_bells"] = (SocketNeck, Matrix4x4.Identity),
        ["acc_horn"] = (SocketForehead, Matrix4x4.CreateRotationX(0.25f) * Matrix4x4.CreateTranslation(0, 0.03f, -0.05f)),
        ["acc_crown"] = (Head, Matrix4x4.CreateRotationX(0.1f) * Matrix4x4.CreateTranslation(0, 0.27f, 0.08f)),
        ["acc_wings"] = (SocketBack, Matrix4x4.Identity),
    };

    private static Skin Flower()
    {
        var skin = new Skin().Ball(Metal, new(0, 0, 0.012f), 0.03f);
        // Six petals at steps of 60 degrees: the arc ends at 300, because a full turn would put
        // the last petal on the first. A point p lies 0.11 out, so its petal starts at 0.011,
        // hidden in the ball.
        foreach (var p in Tack.Ring(default, Vector3.UnitX, Vector3.UnitY, 0.11f, 0, 1.667f * MathF.PI, 6)) skin.Leaf(Cloth, p * 0.1f, p, 0.09f, Vector3.UnitZ, 0.25f);
        return skin;
    }

    private static Skin Feather() => new Skin().Leaf(Cloth, default, new(0, 0.40f, 0), 0.10f, Vector3.UnitZ).Ball(Metal, default, 0.028f);

    /// <summary>
    /// Pair mirrors its knots over x = 0, so one loop and one tail are enough to describe both
    /// sides. The small Trim knot in the middle covers the place where they meet.
    /// </summary>
    private static Skin Ribbon() => new Skin()
        .Add(new Clay()
            .Pair(Cloth, 0.012f, new Vector3(0, 0, 0.45f), new Knot(0.02f, 0, 0, 0.022f, Root), new(0.10f, 0.04f, 0, 0.06f, Root), new(0.16f, 0.05f, 0, 0.06f, Root))
            .Pair(Cloth, 0.012f, new Vector3(0, 0, 0.5f), new Knot(0.01f, 0, 0, 0.02f, Root), new(0.05f, -0.12f, 0.01f, 0.034f, Root), new(0.09f, -0.23f, 0, 0.03f, Root)), 0.016f, 260)
        .Add(new Clay().Add(Trim, 0.01f, new Knot(0, 0, 0, 0.036f, Root)), 0.014f, 50);

    /// <summary>A collar that fits the neck, so it is modelled there and then moved to its bone.</summary>
    private static Skin Bells(Clay body)
    {
        // This direction is nearly at right angles to the line of the neck in Body.Sculpt, so the
        // ring goes round the neck. If the neck is tilted, centre and direction have to follow.
        var (across, up) = (Vector3.UnitX, Vector3.Normalize(new Vector3(0, 0.60f, -0.80f)));
        var skin = new Skin().Strap(Cloth, body, 0.05f, 0.012f, Tack.Ring(new(0, 1.36f, 0.44f), across, up, 0.28f, 0, 2 * MathF.PI, 17));
        foreach (var p in Tack.Ring(new(0, 1.36f, 0.44f), across, -up, 0.28f, -0.9f, 0.9f, 5))
        {
            var on = p;
            // Each pass moves the point along the normal by its distance to the skin. Blended clay
            // need not give an exact distance, hence several passes instead of one.
            for (var i = 0; i < 6; i++) on -= body.Normal(on) * body.Distance(on);
            on += body.Normal(on) * 0.035f + new Vector3(0, -0.02f, 0);
            skin.Ball(Metal, on, 0.036f);
        }
        // Takes the neck joint's place out again, since the seat of the bells has no offset of its
        // own.
        return skin.Move(-Skeleton.Joint[(int)SocketNeck]);
    }

    /// <summary>A cone of rings.</summary>
    private static Skin Horn()
    {
        var line = new (float, float)[15];
        // Every second ring is narrower, which makes the ridges. Ring 0 has radius 0.05 at height
        // -0.05, ring 7 has 0.021 at 0.16, and ring 14 closes to a point at 0.37. The 14 is the
        // last index, so it changes with the length of the array.
        for (var i = 0; i < line.Length; i++) line[i] = (0.05f * (1 - i / 14f) * (i % 2 == 0 ? 1 : 0.84f), 0.42f * i / 14 - 0.05f);
        return new Skin().Turn(Metal, default, 9, line);
    }

    private static Skin Crown()
    {
        // Eleven points close the circle, the last on top of the first. The loops below therefore
        // stop before index 10 and take every second point, for five spikes 72 degrees apart.
        var ring = Tack.Ring(default, Vector3.UnitX, Vector3.UnitZ, 0.10f, 0, 2 * MathF.PI, 11);
        var crown = new Clay().Add(Metal, 0.01f, ring.Select(p => new Knot(p, 0.022f, Root)).ToArray());
        for (var i = 0; i < 10; i += 2) crown.Add(Metal, 0.02f, new Knot(ring[i], 0.03f, Root), new(ring[i] * 1.25f + new Vector3(0, 0.09f, 0), 0.010f, Root));
        var skin = new Skin().Add(crown, 0.014f, 420);
        for (var i = 0; i < 10; i += 2) skin.Ball(Cloth, ring[i] * 1.28f + new Vector3(0, 0.105f, 0), 0.020f);
        return skin;
    }

    /// <summary>Long feathers, short ones over their roots, and a rounded arm in front.</summary>
    private static Skin Wings()
    {
        var skin = new Skin();
        Vector4[] arm = [new(0.20f, -0.14f, 0.02f, 0.06f), new(0.36f, 0.12f, 0.07f, 0.055f), new(0.52f, 0.36f, 0.0f, 0.045f), new(0.64f, 0.50f, -0.16f, 0.02f)];
        skin.Add(new Clay().Pair(Cloth, 0.02f, arm.Select(p => new Knot(p.AsVector3(), p.W, Root)).ToArray()), 0.03f, 200);
        foreach (var side in new[] { 1, -1 })
        {
            var mirror = new Vector3(side, 1, 1);
            var outward = new Vector3(0.83f, -0.5f, 0.1f);
            for (var i = 0; i < 17; i++)
            {
                var longOne = i < 9;
                var t = i < 9 ? i / 8f : (i - 9) / 7f;
                // Staying below 3 keeps the index of the segment at 2 or less, so that arm[place +
                // 1] exists at the tip. Feather 4 has t = 0.5 and place 1.5: halfway between
                // arm[1] and arm[2], with a length of 0.675.
                var place = Math.Min(t * 3, 2.99f);
                var root = CatmullRom.At(arm[Math.Max((int)place - 1, 0)], arm[(int)place], arm[(int)place + 1], arm[Math.Min((int)place + 2, 3)], place % 1).AsVector3();
                var way = Vector3.Normalize(new(0.05f + 0.25f * t, -0.55f + 0.95f * t, -1)) * (longOne ? 0.55f + 0.25f * t : 0.30f + 0.10f * t);
                // Neighbouring long feathers are set 0.005 apart so that they don't lie in one
                // plane; the short ones go further out, to cover the roots.
                root += outward * (longOne ? 0.005f * (i % 2) : 0.028f);
                skin.Leaf(longOne ? Cloth : Seat, root * mirror, (root + way) * mirror, longOne ? 0.155f : 0.13f, outward * mirror);
            }
        }
        return skin;
    }
}
