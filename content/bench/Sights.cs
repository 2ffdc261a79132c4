/*
 * Builds worlds by hand, without playing the game, and returns an action that steps them by one
 * frame. Ranch fills its world with real models from the kit, Yard with the barest meshes, figures
 * and panels in the numbers of YardSize. Both end in Look, which adds the camera and shows the
 * world to a renderer on a silent card, so it is called once the things are in place.
 */
using Content.Art;
using Content.Checks;
using Content.Scenes;

namespace Content.Bench;

/// <summary>What the player sees, drawn on a card that answers at once: only our own work is measured.</summary>
internal static class Sights
{
    /// <summary>The ranch at mid-game, with the camera over the busiest corner.</summary>
    public static Action Ranch()
    {
        var world = NewWorld(out var kit);
        var country = new Countryside("ranch", kit);
        country.Build(world.Lasting, static _ => false).Show(70);
        // Four to a row, three metres apart, and every third one a horse: number 5 is a rider at x
        // 17, z 11.
        for (var i = 0; i < 12; i++) Put(world, i % 3 == 0 ? kit.Horses.Template() : kit.People.Rider(), new(14 + i % 4 * 3, 0, 8 + i / 4 * 3));
        return Look(world, new(19, 0, 12));
    }

    /// <summary>Things, figures, panels and words in one picture, as plain as can be: the rest is the engine's.</summary>
    public static Action Yard()
    {
        var world = new World(new("yard"), new Log());
        // The clip writes its time into the only value of the pose, which PlainHorse takes as its
        // phase.
        var still = new MotionLayer("Base", [new("Trot", new Clip("Trot", MathF.Tau, true, static (pose, time) => pose[0] = time))], []);
        // One kind more than the props use: the last is kept for the figures. Its three indices
        // name the same corner, so a triangle covers no area.
        Mesh[] kinds = [.. Enumerable.Range(0, YardSize.Kinds + 1).Select(kind => new Mesh([new() { Position = Vector3.One }], [0, 0, 0], $"kind {kind}"))];
        // Rows of 25: number 30 stands at x -7, z -9.
        for (var i = 0; i < YardSize.Props; i++) Put(world, new(i % 25 - 12, 0, i / 25 - 10), new View(kinds[i % YardSize.Kinds]));
        for (var i = 0; i < YardSize.Figures; i++)
            Put(world, new(i % 10 - 5, 0, i / 10 * 2), new Animator(new PlainHorse(), still), new FigureView(kinds[^1]), new Turner());

        var screen = Tree.Box();
        for (var i = 0; i < YardSize.Panels; i++)
        {
            var panel = Tree.Box().Size(50, 30).At(0, 0, i % 20 * 60, i / 20 * 40).With(new Image { IsPlain = true, Radius = 8 });
            // Only the first panels move, so a frame has both changed and unchanged ones to deal
            // with.
            screen.Add(i < YardSize.Bobbing ? panel.With(new Bobber()) : panel);
        }
        for (var i = 0; i < YardSize.Texts; i++) screen.Add(Tree.Label(YardSize.Words, new(24, Color.Black)).At(0, 0, i % 10 * 120, i / 10 * 80));
        world.Lasting.Add(screen.With(new Canvas()));
        var look = Look(world, default);
        new CanvasRenderer(new(SilentGl.Open())).Show(world);
        return look;
    }

    private static void Put(World world, Vector3 position, params ReadOnlySpan<Component> components)
    {
        var one = world.Lasting.AddChild("Thing");
        one.Position = position;
        one.With(components);
    }

    private sealed class Turner : Component, IFrameStep
    {
        /// <summary>
        /// Taken from the clock and not summed up from the frames: one radian a second, the same
        /// for all figures.
        /// </summary>
        public void FrameStep(float seconds) => Object.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, (float)World.Clock.Time);
    }

    private sealed class Bobber : Component, IFrameStep
    {
        private Rectangle _panel = null!;

        /// <summary>
        /// Set anew within one unit of zero, not added to the last value, so it can't drift; X
        /// stays.
        /// </summary>
        public void FrameStep(float seconds) => _panel.Position = _panel.Position with { Y = MathF.Sin((float)World.Clock.Time) };

        protected override void OnCreated() => _panel = Object.Rectangle;
    }

    private static World NewWorld(out Kit kit)
    {
        var log = new Log();
        kit = new(new(MakingCache.SharedFolder, log));
        return new(new("sight"), log);
    }

    private static void Put(World world, Template template, Vector3 position) => template.Copy(world.Container, world.Lasting, position);

    private static Action Look(World world, Vector3 at)
    {
        var eye = world.Lasting.AddChild("Eye");
        eye.Add(new Camera());
        // The direction is the offset reversed, so the camera looks straight at the given point.
        eye.Place(at + new Vector3(0, 9.5f, -10.5f), Angles.Look(new(0, -9.5f, 10.5f)));
        var renderer = new Renderer(new(SilentGl.Open()));
        renderer.Show(world);
        return () => world.Step(Windowless.FrameSeconds);
    }
}
