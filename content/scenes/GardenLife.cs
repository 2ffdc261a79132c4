using Content.Art.Effects;
using Content.Art.Pieces;
using Content.Sounds;

namespace Content.Scenes;

/// <summary>What smokes, splashes, turns and sounds in the garden by itself. It comes and goes with the piece that it belongs to.</summary>
internal sealed class GardenLife(GameSounds sounds)
{
    public void Furnish(Thing thing, SceneObject one)
    {
        switch (thing.Piece)
        {
            case "forge_fire":
                Show(one, GardenAir.Embers, new(0, 1, 0));
                Show(one, GardenAir.Smoke, new(0, 5.8f, -1.05f));
                Sound(one, "forge");
                break;
            case "brazier": Show(one, GardenAir.Embers, new(0, 1.1f, 0)); break;
            case "mill_wheel" when thing.During.After > 0:
                one.Add(new LoopRotateAnimation { RotationAxis = Vector3.UnitZ, RotationSpeed = 28 });
                Sound(one, "mill-wheel");
                break;
            case "skeps":
                Show(one, GardenAir.Bees, new(0, 1, 0.4f));
                Sound(one, "bees");
                break;
            case Terraces.Stairs or "garden_bridge": one.Add(new Thoroughfare()); break;
            case "swan" or "koi": one.Add(new Gliding()); break;
            case "cherry" or "orchard_bloom": Show(one, GardenAir.Petals, new(0, 2.2f, 0)); break;
            case "flower_table" or "horse_statue" or "bird_bath" or "lily_basin": Show(one, GardenAir.Butterflies, new(0, 1.2f, 0)); break;
            case "pavilion": Sound(one, "wind-chimes"); break;
            case "market_till": Sound(one, "barrel-organ"); break;
            case "fountain":
                Show(one, GardenAir.Jet, new(0, 1.7f, 0));
                Sound(one, "fountain");
                break;
            case "terrace_spring": Show(one, GardenAir.Spray, new(0, 0.3f, 1.4f)); break;
            case "cascade" or "high_cascade":
                Show(one, GardenAir.Mist, new(0, 0.1f, 0.9f));
                Sound(one, "waterfall");
                break;
            case "pool_1": Show(one, GardenAir.Steam, new(0, 0.4f, 0)); break;
            case "pool_2":
                Show(one, GardenAir.Steam, new(0, 0.4f, 0));
                Show(one, GardenAir.Bubbles, new(0, 0.3f, 0));
                break;
            case "pool_top_3": Show(one, GardenAir.Spray, new(0, 0.3f, -0.8f)); break;
        }
    }

    private static void Show(SceneObject one, ParticleLook look, Vector3 at) => one.AddChild("Effect").With(new ParticleEmitter(look)).LocalPosition = at;

    private void Sound(SceneObject one, string name) => one.Add(new Murmur(sounds.World(name, 0.7f, loop: true)));

    /// <summary>Slowly round and round, on a circle that the water has room for.</summary>
    private sealed class Gliding : Component, IFrameStep
    {
        private const float Radius = 0.9f, Speed = 0.25f;

        public void FrameStep(float seconds)
        {
            Object.Yaw += float.RadiansToDegrees(Speed / Radius) * seconds;
            Object.Position += Object.Forward * Speed * seconds;
        }
    }
}
