using Content.Screens;

/// <summary>Screens full of buttons, icons and words.</summary>
internal static class Papers
{
    /// <summary>At rest: nothing is laid out, everything is painted.</summary>
    public static Action Drawn()
    {
        var world = new World(new("papers"), new Log());
        world.Interface.Know(Icons.All);
        world.Lasting.Add(Showroom.Sheet().With(new Canvas()));
        new CanvasRenderer(new(SilentGl.Open())).Show(world);
        return () => world.Step(1 / 60f);
    }

    public static void MadeAnew(World world) => world.Lasting.Add(new Maker());

    private sealed class Maker : Component, IFrameStep
    {
        private SceneObject? _sheet;

        public void FrameStep(float seconds)
        {
            _sheet?.Destroy();
            World.Lasting.Add(_sheet = Showroom.Sheet().With(new Canvas()));
        }
    }
}
