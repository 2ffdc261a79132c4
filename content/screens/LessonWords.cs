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
    private const float Distance = 130, Beside = 16, Slim = 0.84f, Margin = 30, KeyWidth = 150, Moved = 1;

    private readonly UnmaskUI _light;
    private readonly SceneObject _plate, _words = Label("", Lead.In(White)), _key = Box().Size(KeyWidth, 60);
    private readonly Shortcut _space = new(Key.Space);
    private SceneObject? _target;
    private readonly SceneObject _later = IconButton(Icon.Close, 60, Red).Named("later").With(new Shortcut(Key.Escape));
    private readonly List<(Vector2 Middle, Vector2 Half)> _readable = []; // what the player looks at or presses in that screen
    private string _keyName = "";
    private Vector2 _lookedFrom, _place;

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
        if (Vector2.Distance(hole.Position, _lookedFrom) > Moved) (_lookedFrom, _place) = (hole.Position, FindPlace(size));
        plate.Position = _place;
    }

    protected override void OnCreated() => Object.AddChild("Key").Add(_space);

    protected override void OnDisabled() => _space.StandsFor = _target = null;

    /// <summary>The side that the lesson asks for, or else the one that covers least.</summary>
    private Vector2 FindPlace(Vector2 size)
    {
        var hole = _light.Target;
        var room = Vector2.Max(Vector2.Zero, (Object.Rectangle.Size - size) / 2 - new Vector2(Margin));
        var lit = new Vector2(hole.Width, hole.Height);
        var away = (lit + size) / 2 + new Vector2(Beside, Distance);
        var flush = new Vector2((size.X - lit.X) / 2, 0); // one end lies over that of what is lit
        var upright = new Vector2(0, hole.Position.Y > 0 ? -1 : 1);
        var wished = _light.Shown.WordsSide;
        FindReadable();
        var (best, least) = (Place(upright * away), float.PositiveInfinity);
        if (wished != default) Weigh(Place(wished * away));
        Weigh(Place(upright * away));
        Weigh(Place(upright * away + flush));
        Weigh(Place(upright * away - flush));
        Weigh(Place(Vector2.UnitX * away));
        Weigh(Place(-Vector2.UnitX * away));
        return best;

        Vector2 Place(Vector2 from) => Vector2.Clamp(hole.Position + from, -room, room);

        void Weigh(Vector2 place)
        {
            if (Shared(place, size / 2, hole.Position, lit / 2) > 0) return;
            var covered = 0f;
            foreach (var (middle, half) in _readable) covered += Shared(place, size / 2, middle, half);
            if (covered < least) (best, least) = (place, covered);
        }
    }

    private void FindReadable()
    {
        _readable.Clear();
        if (_target?.FindAbove<UIRootElementMono>() is not { } screen) return;
        var scale = Object.FindAbove<Canvas>()!.Scale;
        foreach (var button in screen.Object.All<Button>()) Note(button);
        foreach (var text in screen.Object.All<Text>()) Note(text);

        void Note(Component one)
        {
            if (one.IsWorking && one.Object.Find<Rectangle>()?.OnWindow is { } box)
                _readable.Add((Object.Rectangle.FromWindow(box.Middle), box.Size / scale / 2));
        }
    }

    /// <summary>The area that two boxes have in common.</summary>
    private static float Shared(Vector2 one, Vector2 half, Vector2 other, Vector2 otherHalf)
    {
        var both = Vector2.Min(one + half, other + otherHalf) - Vector2.Max(one - half, other - otherHalf);
        return both is { X: > 0, Y: > 0 } ? both.X * both.Y : 0;
    }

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
        _lookedFrom = new(float.PositiveInfinity);
    }
}
