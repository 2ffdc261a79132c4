using System.Numerics;
using static Engine.Tree;

namespace Engine;

/// <summary>
/// A driver makes ready what a program needs when it first draws with it, and the picture is held for as long. So all that may ever come is
/// drawn once, as small as can be, while the first picture of a game is still the one that tells that it loads.
/// </summary>
public static class FirstUse
{
    private const int Frames = 6; // until the screen is kept
    private const int Strips = 3; // that may share the picture, each with programs of its own

    private static readonly Vector2 Size = new(256, 128);

    /// <summary>One bone that never moves.</summary>
    private sealed class Stick : Skeleton
    {
        public override ReadOnlySpan<string> Bones => new[] { "Stick" };
        public override int PoseLength => 1;

        public override void Rest(Span<float> pose) => pose.Clear();
        public override void Solve(Animator animator, ReadOnlySpan<float> pose, Span<Matrix4x4> bones) => bones[0] = Matrix4x4.Identity;
        public override Matrix4x4 Joint(int bone) => Matrix4x4.Identity;
    }

    /// <param name="game">Whose canvases have been drawn before.</param>
    public static void Rehearse(Renderer renderer, CanvasRenderer canvases, World game)
    {
        using var stage = game.OpenStudio();
        stage.Input.Size = Size;
        stage.Views.Quality = game.Views.Quality;
        Fill(stage.Lasting);
        stage.Step(0);
        renderer.Draw(stage);
        for (var i = 0; i < Frames; i++) canvases.Draw(stage);
    }

    private static void Fill(SceneObject stage)
    {
        stage.AddChild("Eye").Add(new Camera()).Object.LookFrom(new(0, 6, -12), at: default);
        Mesh wall = Wall(), water = Wall(Finish.Flowing);
        for (var strip = 0; strip < Strips; strip++)
        {
            var row = stage.AddChild("Row", new(7 * (strip - 1), 0, 0));
            Add(row, new View(water), opacity: 1);
            Add(row, new View(wall), opacity: 0.5f); // what does not stand for good turns to glass, and makes no room
            foreach (var opacity in (ReadOnlySpan<float>)[1, 0.5f])
            {
                Add(row, new View(wall) { ShadesGround = true }, opacity);
                Add(row, new FigureView(wall), opacity);
                Add(row, new FigureView(wall, new Material()), opacity);
            }
        }
        stage.AddChild("Mark").Add(new GroundMark());
        stage.AddChild("Line").Add(new GroundLine()).Show([default, Vector3.UnitX, 2 * Vector3.UnitX]);
        stage.AddChild("Effect").Add(new ParticleEmitter(new() { Burst = 1 })).Play();
        // Drivers tell pictures whose sides are 4, 8, 16 and so on from all others.
        Sprite[] pictures = [Sprite.Of("odd", new(3, 3)), Sprite.Of("even", new(4, 4))];
        stage.Add(Box(Box().Full().On((brush, box) =>
        {
            brush.Panel(box, 4, Color.White, Color.White);
            brush.World(box with { Width = 1 }, 3, Color.White);
            foreach (var picture in pictures)
            {
                Write(brush, box);
                brush.Picture(picture, box);
                brush.Pattern(picture, box, new(0, 0, 2, 2), 0, Color.White);
            }
        })).With(new Canvas()));
        stage.Add(Box(Box().Size(200, 200).On(static (brush, box) =>
        {
            Write(brush, box);
            brush.Rays(box.Middle, 100, 8, Color.White);
        })).With(new Canvas { IsInWorld = true }));

        static void Write(Brush brush, Rect box) => brush.Text("A line of letters", box.X, box.Y, new(40, Color.White));
    }

    private static void Add(SceneObject row, View view, float opacity)
    {
        (view.Opacity, view.Flash, view.Outline) = (opacity, opacity < 1 ? Color.Clear : Color.White, Color.White);
        var thing = row.AddChild("Thing");
        thing.Add(new Animator(new Stick()));
        thing.Add(view);
    }

    /// <summary>So high that only its foot stays when it fades.</summary>
    private static Mesh Wall(Finish finish = default)
    {
        const uint Stiff = 0xFF0000; // it follows the first bone alone
        var corners = new Vertex[8];
        for (var i = 0; i < corners.Length; i++)
            corners[i] = new() { Position = new((i & 1) - 0.5f, (i & 2) * 1.5f, (i >> 2) - 0.5f), Skin = Stiff, Finish = finish };
        return new(corners, [0, 2, 1, 1, 2, 3, 4, 5, 6, 5, 7, 6, 0, 4, 2, 2, 4, 6, 1, 3, 5, 3, 7, 5, 2, 6, 3, 3, 6, 7], "wall");
    }
}
