using Content.Interface;
using Content.Templates;

namespace Content.Talkers;

/// <summary>
/// Moves a bubble to the side on which neither the window's edge nor a counter or a button cuts it, and where it hides neither the rider nor the
/// arrow and its goal. Its tip stays over the speaker.
/// </summary>
/// <param name="tip">Where the tip is at first, from 0 at the left end to 1.</param>
/// <param name="width">Of the bubble.</param>
internal sealed class BubbleSide(float tip, float width) : Component, ILateStep
{
    private const float Room = 40; // units around the bubble
    private const float MostCut = 0.05f; // of its surface with the room around it: no letter
    private const float Seconds = 0.3f;

    private static readonly float[] Tips = [0.5f, 0.88f, 0.12f];

    private IPlayer _player = null!;
    private KeepsOffHud _edges = null!;
    private float _wanted = tip;

    public float Tip { get; private set; } = tip;

    void ILateStep.LateStep(float seconds)
    {
        if (World.Views.Camera?.Object.Position is not { } eye) return;
        var least = Harm(_wanted, eye);
        for (var i = 0; least > 0 && i < Tips.Length; i++)
        {
            var harm = Harm(Tips[i], eye);
            if (harm >= least) continue;
            _wanted = Tips[i];
            least = harm;
        }
        Tip = Tip.Toward(_wanted, seconds / Seconds);
        Object.Rectangle.Position = MiddleAt(Tip);
        _edges.Middle = MiddleAt(Tip);
    }

    [Inject]
    private void Construct(IPlayer player) => _player = player;

    protected override void OnCreated() => _edges = Object.Parent!.Get<KeepsOffHud>();

    private Vector2 MiddleAt(float tip) => new((Tips[0] - tip) * width, 0);

    /// <summary>Words that cannot be read are the worst, then a rider who is not seen, or his horse while she has a treat.</summary>
    private int Harm(float tip, Vector3 eye)
    {
        var box = Plates.OnWindow(Object.Parent!, MiddleAt(tip), Object.Rectangle.Size).Grow(KeepsOffHud.Room);
        if (KeepsOffHud.IsCut(World, box, MostCut) || World.Find<HudEdges>()?.Touches(box) == true) return 3;
        if (Covers(tip, eye, _player.CameraTarget.Position) || Plates.FindHorse(World) is { } horse && Covers(tip, eye, horse)) return 2;
        if (World.Find<ShyArrow>() is not { IsWorking: true, IsShown: true } arrow) return 0;
        return Covers(tip, eye, arrow.Centre) || Covers(tip, eye, arrow.Goal) ? 1 : 0;
    }

    private bool Covers(float tip, Vector3 eye, Vector3 point)
    {
        if (Plates.Find(Object.Parent!, eye, point) is not { } seen) return false;
        var away = Vector2.Abs(seen - MiddleAt(tip));
        return away.X < width / 2 + Room && away.Y < Object.Rectangle.Size.Y / 2 + Room;
    }
}
