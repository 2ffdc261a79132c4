using Content.Interface;
using Content.Templates;

namespace Content.Talkers;

/// <summary>
/// Moves a bubble to the side on which neither the window's edge nor a counter or a button cuts it, and where it hides neither the rider nor the
/// arrow and its goal. Over him, a price, or whatever else is to be read, it rises. Where there is no room for both, it turns to glass before him,
/// and gives way to what is to be read. Its tip stays over the speaker. It goes once he is too far out of the picture, and is whole until then. What the
/// rider says is always seen: he answers whoever plays him. It hides nobody of whom he speaks.
/// </summary>
internal sealed class BubbleSide : Component
{
    private const float Room = 40; // units around the bubble
    private const float MostCut = 0.05f; // of its surface with the room around it: no letter
    private const float Seconds = 0.3f;
    private const float Seen = 0.3f; // of its opacity: by then it is laid out, and in its place
    private const float MostRise = 2; // times its height: any higher, and nobody knows who has said it
    private const float Touch = 1; // pixels
    private const int MostPlates = 3; // over one another
    private const float Furthest = 0.25f; // of its size, from where its speaker would have it

    private static readonly float[] Tips = [0.5f, 0.88f, 0.12f];

    private readonly float _width;
    private readonly Predicate<Readable> _isHidden;
    private IPlayer _player = null!;
    private KeepsOffHud _edges = null!;
    private Canvas _canvas = null!;
    private Readable _words = null!;
    private Group _shown = null!;
    private bool _isHis;
    private Rect _box, _seen; // on the window, where it would be, and where the rider is with his horse, or the one of whom he speaks
    private float _wanted, _rise;
    private bool _isNew; // so it does not have to move there in sight
    private bool _isBegun; // somebody has read some of it: once it has gone it is over, or it would be said twice
    private float _inWayFor; // seconds: somebody who only passes does not end it

    /// <param name="tip">Where the tip is at first, from 0 at the left end to 1.</param>
    /// <param name="width">Of the bubble.</param>
    public BubbleSide(float tip, float width)
    {
        _width = width;
        _wanted = Tip = tip;
        _isHidden = plate => plate.IsHiddenBy(_words, _box);
    }

    /// <summary>From the least to the worst: words that cannot be read are worse than a rider who is not seen, or his horse while she has a treat.</summary>
    private enum Harm { None, FarFromSpeaker, HidesGoal, HidesRider, IsCut, HidesReadable }

    public float Tip { get; private set; }

    [Inject]
    private void Construct(IPlayer player) => _player = player;

    protected override void OnCreated()
    {
        _edges = Object.Parent!.Get<KeepsOffHud>();
        _canvas = Object.Parent!.Get<Canvas>();
        _words = Object.Get<Readable>();
        _isHis = Object.Get<ShyPlate>().IsHis;
        _shown = _words.Object.Get<Group>();
        _edges.Placing += Place;
    }

    protected override void OnDestroyed() => _edges.Placing -= Place;

    private void Place(float seconds)
    {
        if (!IsWorking) return;
        _isNew |= _shown.Opacity == 0;
        if (_shown.Opacity == 0 || World.Views.Camera?.Object.Position is not { } eye) return;
        _seen = FindSeen();
        var (least, rise) = Try(_wanted, eye);
        for (var i = 0; least > Harm.None && i < Tips.Length; i++)
        {
            var other = Try(Tips[i], eye);
            if (other.Harm >= least) continue;
            _wanted = Tips[i];
            (least, rise) = other;
        }
        Tip = _isNew ? _wanted : Tip.Toward(_wanted, seconds / Seconds);
        _rise = _isNew ? rise ?? 0 : _rise.Toward(rise ?? 0, seconds / Seconds * Object.Rectangle.Size.Y);
        var away = FindWayIn();
        _edges.Middle = MiddleAt(Tip, _rise) + away * Object.Rectangle.Size;
        var hidesWords = least == Harm.HidesReadable || HidesReadable(_edges.Middle); // there it was pushed back over them
        var isInWay = !_isHis && (hidesWords || MathF.Max(MathF.Abs(away.X), MathF.Abs(away.Y)) > Furthest)
            || Plates.FindFace(World) is { } face && Covers(_edges.Middle, eye, face);
        _inWayFor = isInWay ? _inWayFor + seconds : 0;
        _isBegun = !_isNew && (_isBegun || !_isHis && !_edges.GivesWay && _canvas.Opacity > 0);
        _edges.GivesWay = isInWay && (!_isBegun || _inWayFor > Seconds) || _isBegun && (_edges.GivesWay || _canvas.Opacity == 0);
        if (_isNew && _edges.GivesWay) _canvas.Opacity = 0; // nobody sees who speaks there
        _isNew = _shown.Opacity < Seen;
        Object.Rectangle.Position = _edges.Middle;
    }

    /// <summary>
    /// An edge, a counter or a button that the camera brings near pushes it along: also on its way to its place, or while it goes, nobody reads half
    /// a sentence. The tip stays over the speaker for as long as it can. What is left of the way is a share of its size.
    /// </summary>
    private Vector2 FindWayIn()
    {
        var (box, window, tip) = (BoxAt(Tip, _rise), World.Input.Size, Tip);
        if (box is not { Width: > 0, Height: > 0 }) return default; // not laid out yet
        var x = Math.Clamp(box.X, KeepsOffHud.Room, MathF.Max(window.X - box.Width - KeepsOffHud.Room, KeepsOffHud.Room));
        var y = Math.Clamp(box.Y, KeepsOffHud.Room, MathF.Max(window.Y - box.Height - KeepsOffHud.Room, KeepsOffHud.Room));
        var inside = new Rect(x, y, box.Width, box.Height).Grow(2 * KeepsOffHud.Room);
        var clear = World.Find<HudEdges>()?.FindWay(inside) ?? default;
        var way = (x + clear.X - box.X) / box.Width;
        Tip = Math.Clamp(tip - way, Tips[2], Tips[1]);
        return new(way + Tip - tip, (box.Y - y - clear.Y) / box.Height);
    }

    private Rect FindSeen()
    {
        var who = _isHis ? World.Find<OwnWords>()?.About : _player.CurrentMoveController?.Transform;
        return who?.IsAlive() == true && who.Find<Silhouette>() is { } figure ? Plates.OnWindow(figure) : default;
    }

    /// <summary>The harm that it does there, and how many units it has to rise for that.</summary>
    private (Harm Harm, float? Rise) Try(float tip, Vector3 eye)
    {
        var overAll = FindRise(tip, _seen);
        var harm = FindHarm(tip, overAll, eye);
        if (harm < Harm.HidesRider || _seen.Width <= 0) return (harm, overAll);
        var before = FindRise(tip, seen: default);
        var harmBefore = FindHarm(tip, before, eye);
        return harmBefore < harm ? (harmBefore, before) : (harm, overAll);
    }

    private Vector2 MiddleAt(float tip, float rise) => new((Tips[0] - tip) * _width, rise);

    private Rect BoxAt(float tip, float rise) => Plates.OnWindow(Object.Parent!, MiddleAt(tip, rise), Object.Rectangle.Size);

    private bool HidesReadable(Vector2 middle)
    {
        _box = Plates.OnWindow(Object.Parent!, middle, Object.Rectangle.Size).Grow(-KeepsOffHud.Room); // rims may meet
        return World.Find(_isHidden) != null;
    }

    /// <summary>How many units it has to rise there to hide nothing that is to be read, if that is possible.</summary>
    private float? FindRise(float tip, Rect seen)
    {
        var height = Object.Rectangle.Size.Y;
        var rise = 0f;
        for (var i = 0; i <= MostPlates && rise <= MostRise * height; i++)
        {
            _box = BoxAt(tip, rise);
            var clear = World.Find(_isHidden) is { } plate ? plate.Clear(_box) : Meets(seen, _box) ? _box.Bottom - seen.Y : 0;
            if (clear <= 0) return rise;
            rise += clear * height / _box.Height;
        }
        return null;
    }

    private Harm FindHarm(float tip, float? rise, Vector3 eye)
    {
        if (rise is not { } height) return Harm.HidesReadable;
        var box = BoxAt(tip, height).Grow(KeepsOffHud.Room);
        var middle = MiddleAt(tip, height);
        if (KeepsOffHud.IsCut(World, box, MostCut) || World.Find<HudEdges>()?.Touches(box) == true) return Harm.IsCut;
        if (Meets(_seen, BoxAt(tip, height)) || Plates.FindHorse(World) is { } horse && Covers(middle, eye, horse)) return Harm.HidesRider;
        if (World.Find<ShyArrow>() is { IsWorking: true, IsShown: true } arrow && (Covers(middle, eye, arrow.Centre) || Covers(middle, eye, arrow.Goal)))
            return Harm.HidesGoal;
        return height > 0 ? Harm.FarFromSpeaker : Harm.None;
    }

    private static bool Meets(Rect seen, Rect box) => seen.Overlap(box) is { Width: > Touch, Height: > Touch };

    private bool Covers(Vector2 middle, Vector3 eye, Vector3 point)
    {
        if (Plates.Find(Object.Parent!, eye, point) is not { } seen) return false;
        var away = Vector2.Abs(seen - middle);
        return away.X < _width / 2 + Room && away.Y < Object.Rectangle.Size.Y / 2 + Room;
    }
}
