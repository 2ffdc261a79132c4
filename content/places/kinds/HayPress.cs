/*
 * Sets up a machine that takes hay from a crib and gives bags on a bench, and dresses it with
 * movement, chaff and sound. The convertor that Machine.Build returns drives both:
 * ResourceConvertorFeel follows it for the wheel, the ram and the chaff, and its spawn event plays
 * the rustle.
 */
using Content.Sounds;

namespace Content.Places;

/// <summary>Presses hay into bags. Its wheel turns, the bale under it gives, and chaff flies.</summary>
internal static class HayPress
{
    private const float Seconds = 2;

    private static readonly Vector3 Crib = new(1.45f, 0.12f, 0.1f), Bench = new(-1.7f, 0.55f, -0.5f), Bed = new(0, 0.75f, 0), Top = new(0, 2.1f, 0);

    /// <summary>
    /// Does not play at once, so that the feel can start it with the work.
    /// </summary>
    private static readonly ParticleLook Chaff = new()
    {
        Shape = ParticleShape.Soft,
        PlaysAtOnce = false,
        Loops = true,
        Rate = 18,
        Lifetime = new(0.6f, 1),
        Speed = new(1, 2.2f),
        Size = new(0.07f, 0.15f),
        Spread = new(1.1f, 0.1f, 0.8f),
        Pull = new(0, -3, 0),
        Color = Color.Hex(0xF2CE6B),
        EndColor = Color.Hex(0xF2CE6B).WithOpacity(0),
    };

    public static void Build(Site site)
    {
        var press = Machine.Build(site, Handover.Delivery(site, Crib, rows: 5), Handover.Pickup(site, Bench), Seconds);
        var ram = Machine.Part(site, "press_ram", Bed);
        var wheel = Machine.Part(site, "press_wheel", Top);
        // The jelly's duration is a quarter of the press time, 0.5 seconds, and changes along with
        // it.
        var look = new TurningLook
        {
            RotateTargets = [wheel],
            WorkingParameters = new() { RotationPerSecond = new(0, 220, 0), Jelly = new() { Enabled = true, YFactor = 0.8f, Duration = Seconds / 4 } },
        };
        site.Object.Add(new ResourceConvertorFeel(look) { Convertor = press, ShakeTarget = ram, VfxObjects = [ram.Add(new ParticleEmitter(Chaff))] });
        var rustle = site.Object.Add(new Heard("hay") { OnAppearing = false });
        // The sound is kept from playing on appearing, so it is heard once for each finished item.
        press.OnItemSpawned += (_, _) => rustle.Play();
    }
}
