using Content.Checks;
using Content.Interface;
using Content.Screens;

namespace Content.Bench;

/// <summary>Screens full of buttons, icons and words.</summary>
internal static class Papers
{
    /// <summary>At rest: nothing is laid out, everything is painted.</summary>
    public static Action Drawn()
    {
        var world = new World(new("papers"), new Log());
        world.Interface.Know(Icons.All);
        world.Lasting.Add(Showroom.Sheet().With(new Canvas()));
        var canvases = new CanvasRenderer(new(SilentGl.Open()));
        canvases.Show(world);
        world.Step(0);
        canvases.Draw(world, isPatient: true); // nothing is painted meanwhile
        return () => world.Step(Windowless.FrameSeconds);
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
