using Content.Interface;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>
/// A few words beside what a lesson points at, and where its hand taps. Enter presses it and so does Space, which belongs to his horse while the game
/// goes on. The key is shown, that of its own if it has one, and is a button itself.
/// </summary>
internal sealed class LessonWords : Component, ILateStep
{
    private const float Slim = 0.84f, KeyWidth = 150, Moved = 1;
    private const float Glance = 0.5f; // seconds
    private const int Settling = 8; // frames, in which a screen shows what the last press has changed

    private readonly UnmaskUI _light;
    private readonly SceneObject _tip, _plate, _words = Label("", Lead.In(White)), _key = Box().Size(KeyWidth, 60);
    private readonly Group _seen, _keySeen = new();
    private readonly Shortcut _space = new(Key.Space), _enter = new(Key.Enter);
    private SceneObject? _target;
    private readonly SceneObject _later = IconButton(Icon.Close, 60, Red).Named("later").With(new Shortcut(Key.Escape));
    private string _keyName = "";
    private bool _isFramed; // Space presses what the frame of the keys is around, if that is there
    private LessonRoom _room = null!;
    private Rect _lit; // when the places were found
    private int _unsettled;
    private double _cameAt, _lookedAt;

    /// <param name="tip">Where the hand taps.</param>
    /// <param name="seen">Both that and the words.</param>
    public LessonWords(UnmaskUI light, SceneObject tip, Group seen)
    {
        _light = light;
        _tip = tip;
        _seen = seen;
        _key.On((brush, box) => brush.KeyCap(box, _keyName, isDown: false)).GivingWay().With(_keySeen).Named("lesson_key");
        _key.Get<Button>().Clicked += PressLit;
        _later.Get<Button>().Clicked += () => light.Shown.Leave?.Invoke();
        _plate = Row(Near, _words, _key, _later).Named("lesson").Pad(40, 22, 40, 26).At(0.5f, 0.5f).On(static (brush, box) => brush.Tip(box));
    }

    public SceneObject Plate => _plate;

    private bool IsOnHud => _target?.FindAbove<Hud>() != null;

    private Vector2 WordsSize => _plate.Rectangle.Size * _plate.LocalScale.X;

    void ILateStep.LateStep(float seconds)
    {
        if (_light.Shown.Target != _target) Write(_light.Shown);
        _space.Object.Active = World.Clock.RealTime - _cameAt > KeyFrame.Sight; // until then a key is meant for what was there before
        _keySeen.Opacity = _space.Object.Active ? 1 : 0; // and is not shown
        if (!_target.IsAlive()) return;
        ShowWhatHolds(_space.StandsFor!.Find<Rectangle>());
        var lit = _room.BoxOf(_light.Target);
        if (Vector2.Distance(lit.Middle, _lit.Middle) > Moved || Vector2.Distance(lit.Size, _lit.Size) > Moved) _unsettled = Settling;
        if (_unsettled == 0 && !IsInWay()) return;
        _unsettled = Math.Max(0, _unsettled - 1);
        _lit = lit;
        FindPlaces(lit);
    }

    protected override void OnCreated()
    {
        _room = new(Object.Rectangle);
        Object.AddChild("Key").With(_space, _enter);
    }

    protected override void OnDisabled() => _space.StandsFor = _enter.StandsFor = _target = null;

    /// <summary>Nothing lies over a question, and no key is shown that would press something else.</summary>
    private void ShowWhatHolds(Rectangle? pressed)
    {
        var frame = World.Interface.Pointer.Frame;
        _seen.CatchesPointer = pressed == null || frame.CanReach(pressed);
        _seen.Opacity = _seen.CatchesPointer ? 1 : 0;
        var isKeyTrue = !(_isFramed && frame.Control is { } other && other != pressed);
        if (_key.Active == isKeyTrue) return;
        _key.Active = isKeyTrue;
        _plate.Rectangle.Rebuild();
        _lit = default;
    }

    /// <summary>Beside the game, where things go on, what he is to see may have come below them.</summary>
    private bool IsInWay()
    {
        if (!IsOnHud || World.Clock.RealTime - _lookedAt < Glance) return false;
        Look();
        return _room.IsInWay(Rect.Around(_plate.Rectangle.Position * new Vector2(1, -1), WordsSize.X, WordsSize.Y));
    }

    private void Look()
    {
        _lookedAt = World.Clock.RealTime;
        _room.Look(_target!, _space.StandsFor!);
        if (IsOnHud) _room.LookOut(World);
    }

    /// <summary>The hand first, since it has less choice.</summary>
    private void FindPlaces(Rect lit)
    {
        var pressed = _space.StandsFor!;
        Look();
        var (tip, from) = _room.PlaceHand(pressed.Find<Rectangle>() is { } box ? _room.BoxOf(box) : lit);
        _tip.Rectangle.Position = (tip - lit.Middle) * new Vector2(1, -1);
        _tip.LocalScale = new(from, 1);
        _plate.Rectangle.Position = _room.PlaceWords(lit, WordsSize) * new Vector2(1, -1);
    }

    private void PressLit()
    {
        if (_space.StandsFor is { } lit) World.Interface.Pointer.Strike(lit.Rectangle);
    }

    private void Write(UnmaskSettings lesson)
    {
        if (_target == null) _cameAt = World.Clock.RealTime;
        _target = lesson.Target;
        _space.Enabled = !lesson.ChainSettings.IsBackgroundSegment;
        _space.StandsFor = _enter.StandsFor = lesson.Suggested ?? _target?.All<Button>().FirstOrDefault()?.Object ?? _target; // a whole card may be lit
        _later.Active = lesson.Leave != null;
        _plate.Active = lesson.Words != "";
        _words.Get<Text>().Value = lesson.Words;
        var own = _target?.FindBelow<Shortcut>();
        _key.Active = true;
        _isFramed = own is not { Key: not (Key.Space or Key.Enter) };
        _keyName = (own ?? (IsOnHud ? _enter : _space)).Key.ToString();
        _plate.LocalScale = new(IsOnHud ? 1 : Slim); // a screen is fuller
        _plate.Rectangle.Rebuild();
        _lit = default;
    }
}
