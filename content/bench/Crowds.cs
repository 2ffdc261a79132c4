/*
 * Fills worlds with simple moving and idle objects for the frame measurements. Walkers lays a
 * ground with houses and figures that stroll about; Everything builds on it and adds triggers,
 * tweens and idle objects. All random spots come from the world's own Chance, so the order in
 * which objects are made decides where they stand.
 */
namespace Content.Bench;

/// <summary>Worlds full of life, to be measured.</summary>
internal static class Crowds
{
    private const float Half = 40;

    public static void Walkers(World world)
    {
        world.Lasting.AddChild("Ground").Add(new Ground { Low = new(-Half), High = new(Half) });
        for (var i = 0; i < 100; i++)
        {
            var house = world.Lasting.AddChild("House");
            house.Position = Somewhere(world);
            house.Add(new Obstacle { Shape = Shape.Box(2, 2, 2) });
        }
        for (var i = 0; i < 300; i++)
        {
            var walker = world.Lasting.AddChild("Walker");
            walker.Position = Somewhere(world);
            // Must come before the Stroller, which looks it up in OnCreated.
            walker.Add(new Walker());
            walker.Add(new Stroller());
        }
    }

    /// <summary>300 walking figures, 200 trigger volumes, 500 running tweens, 2,000 idle objects.</summary>
    public static void Everything(World world)
    {
        Walkers(world);
        // Finds the figures that Walkers has just made; with the areas below this makes 500
        // triggers, of which 300 move.
        foreach (var walker in world.All<Walker>()) walker.Object.Add(new Trigger { Shape = Shape.Sphere(0.4f) });
        for (var i = 0; i < 200; i++)
        {
            var area = world.Lasting.AddChild("Area");
            area.Position = Somewhere(world);
            area.Add(new Trigger { Shape = Shape.Box(new(2, 2, 2)) });
        }
        // Lengths from 1 to 7, so that the tweens do not all turn round in the same frame.
        for (var i = 0; i < 500; i++) world.Lasting.AddChild("Moving").MoveTo(Vector3.One, 1 + i % 7).Loop(Tween.Endless, LoopType.Yoyo);
        for (var i = 0; i < 2000; i++) world.Lasting.AddChild("Idle");
    }

    /// <summary>
    /// Spreads a number from 0 up to 1 over the ground: 0.25 becomes -0.5 and then -20. Spots may
    /// overlap.
    /// </summary>
    private static Vector3 Somewhere(World world) =>
        new((world.Chance.NextSingle() * 2 - 1) * Half, 0, (world.Chance.NextSingle() * 2 - 1) * Half);

    /// <summary>Walks from one spot to the next without end.</summary>
    private sealed class Stroller : Component, IFrameStep
    {
        private Walker _walker = null!;

        protected override void OnCreated() => _walker = Object.Get<Walker>();

        public void FrameStep(float seconds)
        {
            // A new goal is picked only after the last walk has ended, so a path is not asked for
            // in every frame.
            if (!_walker.IsOnWay) _walker.GoTo(Somewhere(World));
        }
    }
}
