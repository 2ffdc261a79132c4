/*
 * Ties behaviour to garden pieces by their names. Give only registers callbacks with PieceRoles;
 * components are added later, when PieceRoles.Furnish runs the callbacks for a thing of that
 * piece. So Give has to come before the things are furnished, or they stay bare. Roles for one
 * piece add up: a fountain gets its jet, its sound and a Centrepiece. A name that the kit lacks
 * throws on registration.
 */
using Content.Art.Effects;
using Content.Art.Pieces;
using Content.Sounds;

namespace Content.Scenes;

/// <summary>What smokes, splashes, turns and sounds in the garden by itself. It comes and goes with the piece that it belongs to.</summary>
internal sealed class GardenLife(GameSounds sounds)
{
    public void Give(PieceRoles roles)
    {
        GiveEffects(roles);
        GiveSounds(roles);
        roles.Give([Terraces.Stairs, "garden_bridge", "gate_pier"], static one => one.Add(new Thoroughfare()));
        roles.Give(["swan", "koi"], Glide);
        // Turn also takes the Thing, since it has to know when the wheel appears; this picks the
        // two-argument overload of Give.
        roles.Give(["mill_wheel"], Turn);
        roles.Give(["fountain", "fountain_statue", "lantern_mast", "lantern_spoke", "lantern_swag"], static one => one.Add(new Centrepiece()));
    }

    /// <summary>
    /// Each vector is the spot of the effect's child object on its piece. Steam differs from Show
    /// by adding ShySteam beside the emitter. A piece may stand in several rows: pool_2 both steams
    /// and bubbles.
    /// </summary>
    private static void GiveEffects(PieceRoles roles)
    {
        roles.Show(["forge_fire"], GardenAir.Embers, new(0, 1, 0));
        roles.Show(["brazier"], GardenAir.Embers, new(0, 1.1f, 0));
        roles.Show(["skeps"], GardenAir.Bees, new(0, 1, 0.4f));
        roles.Show(["cherry", "orchard_bloom"], GardenAir.Petals, new(0, 2.2f, 0));
        roles.Show(["flower_table", "horse_statue", "bird_bath", "lily_basin"], GardenAir.Butterflies, new(0, 1.2f, 0));
        roles.Show(["fountain"], GardenAir.Jet, new(0, 1.7f, 0));
        roles.Show(["terrace_spring"], GardenAir.Spray, new(0, 0.3f, 1.4f));
        roles.Show(["cascade", "high_cascade"], GardenAir.Mist, new(0, 0.1f, 0.9f));
        roles.Steam(["forge_fire"], GardenAir.Smoke, new(0, 5.8f, -1.05f));
        roles.Steam(["pool_1", "pool_2"], GardenAir.Steam, new(0, 0.4f, 0));
        roles.Steam(["warm_spring"], GardenAir.Vapour, new(0, 0.4f, 0));
        roles.Show(["pool_2"], GardenAir.Bubbles, new(0, 0.3f, 0));
        roles.Show(["pool_top_3"], GardenAir.Spray, new(0, 0.3f, -0.8f));
    }

    private void GiveSounds(PieceRoles roles)
    {
        Hear(["forge_fire"], "forge");
        Hear(["skeps"], "bees");
        Hear(["dovecote"], "dovecote");
        Hear(["pavilion"], "wind-chimes");
        Hear(["market_till"], "barrel-organ");
        Hear(["fountain"], "fountain");
        Hear(["terrace_spring"], "warm-spring");
        Hear(["clay_pit"], "mud-pot");
        Hear(["cascade", "high_cascade"], "waterfall");

        void Hear(string[] pieces, string sound) => roles.Give(pieces, one => Sound(one, sound));
    }

    /// <summary>Whoever swims about is not overgrown, also not beside land that is.</summary>
    private static void Glide(SceneObject one)
    {
        one.Get<View>().SleepsWithLand = false;
        one.Add(new Gliding());
    }

    /// <summary>The wheel that is there from the start is stuck.</summary>
    private void Turn(Thing wheel, SceneObject one)
    {
        // A wheel with After 0 gets neither the rotation nor the sound; any other gets both.
        if (wheel.During.After == 0) return;
        one.Add(new LoopRotateAnimation { RotationAxis = Vector3.UnitZ, RotationSpeed = 28 });
        Sound(one, "mill-wheel");
    }

    private void Sound(SceneObject one, string name) => one.Add(sounds.Murmur(name, 0.7f));

    /// <summary>Slowly round and round, on a circle that the water has room for.</summary>
    private sealed class Gliding : Component, IFrameStep
    {
        private const float Radius = 0.9f, Speed = 0.25f;

        public void FrameStep(float seconds)
        {
            // Turning by Speed / Radius keeps the circle at Radius whatever the speed: 0.25 / 0.9
            // is about 0.28 radians or 16 degrees a second, so one round takes some 23 seconds.
            // The circle passes through the starting point, with its centre 0.9 to the side.
            Object.Yaw += float.RadiansToDegrees(Speed / Radius) * seconds;
            Object.Position += Object.Forward * Speed * seconds;
        }
    }
}
