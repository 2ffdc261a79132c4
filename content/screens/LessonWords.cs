using Content.Interface;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>
/// A few words beside what a lesson points at, on the side that has room, so that they never cover it. Space presses it, unless it has a key of
/// its own. That key is shown where it does the same when the lesson is over, and is a button itself.
/// </summary>
internal sealed class LessonWords : Component, ILateStep
{
    private const float Distance = 130, Beside = 16, Slim = 0.84f, Margin = 30, KeyWidth = 150;

    private readonly UnmaskUI _light;
    private readonly SceneObject _plate, _words = Label("", Lead.In(White)), _key = Box().Size(KeyWidth, 60);
    private readonly Shortcut _space = new(Key.Space);
    private SceneObject? _target;
    private readonly SceneObject _later = IconButton(Icon.Close, 60, Red).Named("later").With(new Shortcut(Key.Escape));
    private string _keyName = "";

    public LessonWords(UnmaskUI light)
    {
        _light = light;
        _key.On((brush, box) => brush.KeyCap(box, _keyName, isDown: false)).GivingWay();
        _key.Get<Button>().Clicked += PressLit;
        _later.Get<Button>().Clicked += () => light.Shown.Leave?.Invoke();
        _plate = Row(Near, _words, _key, _later).Named("lesson").Pad(40, 22, 40, 26).At(0.5f, 0.5f).On(static (brush, box) => brush.Tip(box));
    }

    public SceneObject Plate => _plate;

    void ILateStep.LateStep(float seconds)
    {
        if (_light.Shown.Target != _target) Write(_light.Shown);
        var hole = _light.Target;
        var plate = _plate.Rectangle;
        var scale = _light.Shown.WordsSide.X == 0 ? 1 : Slim;
        _plate.LocalScale = new(scale);
        var size = plate.Size * scale;
        var room = Vector2.Max(Vector2.Zero, (Object.Rectangle.Size - size) / 2 - new Vector2(Margin));
        var lit = new Vector2(hole.Width, hole.Height);
        var away = (lit + size) / 2 + new Vector2(Beside, Distance);
        var side = _light.Shown.WordsSide;
        if (side == default || side.Y == 0 && MathF.Abs(Place().X - hole.Position.X) < (lit.X + size.X) / 2) side = new(0, hole.Position.Y > 0 ? -1 : 1);
        plate.Position = Place();

        Vector2 Place() => Vector2.Clamp(hole.Position + away * side, -room, room);
    }

    protected override void OnCreated() => Object.AddChild("Key").Add(_space);

    protected override void OnDisabled() => _space.StandsFor = _target = null;

    private void PressLit()
    {
        if (_space.StandsFor is { } lit) World.Interface.Pointer.Strike(lit.Rectangle);
    }

    private void Write(UnmaskSettings lesson)
    {
        _target = lesson.Target;
        _space.StandsFor = lesson.Suggested ?? _target?.All<Button>().FirstOrDefault()?.Object ?? _target; // a whole card may be lit
        _later.Active = lesson.Leave != null;
        _plate.Active = lesson.Words != "";
        _words.Get<Text>().Value = lesson.Words;
        var own = _target?.FindBelow<Shortcut>();
        _key.Active = own != null || _target?.FindAbove<Hud>() == null; // around the game Space belongs to the horse
        _keyName = (own ?? _space).Key.ToString();
        _plate.Rectangle.Rebuild();
    }
}
