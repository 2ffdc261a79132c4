/*
 * Draws a tool in a separate World through a camera, and shows the camera's picture above the
 * tool's name and pips. OnEnabled turns the effective level into mesh, name and pip count, so
 * Construct must have run by then. A level that changes while this stays enabled is not read until
 * the next enabling.
 */
using Content.Interface;
using Content.Tables;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>
/// The rider's own axe, whatever he has borrowed, with its name and how near the next one is. It turns in a small world of its own.
/// </summary>
internal sealed class ToolModel : Component, ILateStep, IDisposable
{
    private const int Pixels = 512;
    private const float PipSize = 40;

    private static readonly Vector3 Middle = new(0, 0.16f, 0), Eye = new(0, 0, -2);

    private readonly World _studio = new(new Container("tool"), new Log());
    private readonly SceneObject _name = Label("", On(Blue, 44)), _axe;
    private readonly PictureCamera _camera;
    private IToolService _tool = null!;
    private DemolitionToolVisualConfig _looks = null!;
    private int _pips;

    public ToolModel()
    {
        Pivot = _studio.Lasting.AddChild("Pivot");
        _axe = Pivot.AddChild("Axe");
        _axe.LocalRotation = Angles.Turn(0, 0, -28) * Angles.Turn(0, -75, 0);
        // Turning Middle's negative by the axe's own rotation brings that point of the mesh onto
        // the pivot's origin, so the pivot swings the axe about it. Change the rotation first,
        // then this.
        _axe.LocalPosition = Vector3.Transform(-Middle, _axe.LocalRotation);
        _axe.Add(new View(null));
        var eye = _studio.Lasting.AddChild("Eye", Eye);
        _camera = eye.Add(new PictureCamera(Pixels, Pixels) { Subject = Pivot, FieldOfView = 22, DrawsEveryFrame = true });
    }

    /// <summary>What is swayed.</summary>
    public SceneObject Pivot { get; }

    public SceneObject Build(float size) => Column(
        0,
        Picture(Sprite.Of("Tool", _camera.Picture), size),
        _name.Named("tool"),
        Box().Size(PipSize * ToolTable.LevelsOfShape, PipSize).On(PaintPips)).With(this);

    public void Dispose() => _studio.Dispose();

    void ILateStep.LateStep(float seconds)
    {
        _studio.Views.PaintLike(World.Views);
        _studio.Input.Size = World.Input.Size;
        _camera.Draw();
    }

    protected override void OnEnabled()
    {
        var level = _tool.GetEffectiveLevel();
        _axe.Get<View>().Mesh = _looks.Of(level)?.Mesh;
        _name.Get<Text>().Value = ToolTable.NameAt(level);
        // Pips start again with each shape: with three levels to a shape, levels 1, 2, 3 give 1,
        // 2, 3 and level 4 gives 1.
        _pips = (level - 1) % ToolTable.LevelsOfShape + 1;
    }

    protected override void OnDestroyed() => Dispose();

    [Inject]
    private void Construct(IToolService tool, DemolitionToolVisualConfig looks)
    {
        _tool = tool;
        _looks = looks;
    }

    private void PaintPips(Brush brush, Rect box) => brush.Stars(box.X, box.Middle.Y, _pips, ToolTable.LevelsOfShape, PipSize);
}
