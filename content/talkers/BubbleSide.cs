using Content.Interface;
using Content.Templates;

namespace Content.Talkers;

/// <summary>
/// Moves a bubble to the side on which neither the window's edge nor a counter or a button cuts it, and where it hides neither the rider nor the
/// arrow and its goal. Over a price, or whatever else is to be read, it rises. Where there is no room for both, the words give way. Its tip stays
/// over the speaker.
/// </summary>
internal sealed class BubbleSide : Component, ILateStep
{
    private const float Room = 40; // units around the bubble
    private const float MostCut = 0.05f; // of its surface with the room around it: no letter
    private const float Seconds = 0.3f;
    private const float MostRise = 2; // times its height: any higher, and nobody knows who has said it
    private const int MostPlates = 3; // over one another

    private static readonly float[] Tips = [0.5f, 0.88f, 0.12f];

    private readonly float _width;
    private readonly Predicate<Readable> _isHidden;
    private IPlayer _player = null!;
    private KeepsOffHud _edges = null!;
    private Readable _words = null!;
    private Group _shown = null!;
    private Rect _box; // on the window, where it would be
    private float _wanted, _rise;
    private bool _isNew; // so it does not have to move there in sight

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

    void ILateStep.LateStep(float seconds)
    {
        _isNew |= _shown.Opacity == 0;
        if (_shown.Opacity == 0 || World.Views.Camera?.Object.Position is not { } eye) return;
        var rise = FindRise(_wanted);
        var least = FindHarm(_wanted, rise, eye);
        for (var i = 0; least > Harm.None && i < Tips.Length; i++)
        {
            var otherRise = FindRise(Tips[i]);
            var harm = FindHarm(Tips[i], otherRise, eye);
            if (harm >= least) continue;
            _wanted = Tips[i];
            rise = otherRise;
            least = harm;
        }
        Tip = _isNew ? _wanted : Tip.Toward(_wanted, seconds / Seconds);
        _rise = _isNew ? rise ?? 0 : _rise.Toward(rise ?? 0, seconds / Seconds * Object.Rectangle.Size.Y);
        _isNew = false;
        _edges.GivesWay = least == Harm.HidesReadable;
        _edges.Middle = MiddleAt(Tip, _rise);
        Object.Rectangle.Position = _edges.Middle;
    }

    [Inject]
    private void Construct(IPlayer player) => _player = player;

    protected override void OnCreated()
    {
        _edges = Object.Parent!.Get<KeepsOffHud>();
        _words = Object.Get<Readable>();
        _shown = _words.Object.Get<Group>();
    }

    private Vector2 MiddleAt(float tip, float rise) => new((Tips[0] - tip) * _width, rise);

    private Rect BoxAt(float tip, float rise) => Plates.OnWindow(Object.Parent!, MiddleAt(tip, rise), Object.Rectangle.Size);

    /// <summary>How many units it has to rise there to hide nothing that is to be read, if that is possible.</summary>
    private float? FindRise(float tip)
    {
        var height = Object.Rectangle.Size.Y;
        var rise = 0f;
        for (var i = 0; i <= MostPlates && rise <= MostRise * height; i++)
        {
            _box = BoxAt(tip, rise);
            if (World.Find(_isHidden) is not { } plate) return rise;
            rise += plate.Clear(_box) * height / _box.Height;
        }
        return null;
    }

    private Harm FindHarm(float tip, float? rise, Vector3 eye)
    {
        if (rise is not { } height) return Harm.HidesReadable;
        var box = BoxAt(tip, height).Grow(KeepsOffHud.Room);
        var middle = MiddleAt(tip, height);
        if (KeepsOffHud.IsCut(World, box, MostCut) || World.Find<HudEdges>()?.Touches(box) == true) return Harm.IsCut;
        if (Covers(middle, eye, _player.CameraTarget.Position) || Plates.FindHorse(World) is { } horse && Covers(middle, eye, horse)) return Harm.HidesRider;
        if (World.Find<ShyArrow>() is { IsWorking: true, IsShown: true } arrow && (Covers(middle, eye, arrow.Centre) || Covers(middle, eye, arrow.Goal)))
            return Harm.HidesGoal;
        return height > 0 ? Harm.FarFromSpeaker : Harm.None;
    }

    private bool Covers(Vector2 middle, Vector3 eye, Vector3 point)
    {
        if (Plates.Find(Object.Parent!, eye, point) is not { } seen) return false;
        var away = Vector2.Abs(seen - middle);
        return away.X < _width / 2 + Room && away.Y < Object.Rectangle.Size.Y / 2 + Room;
    }
}
