using Content.Interface;
using Content.Templates;

namespace Content.Talkers;

/// <summary>Moves a bubble to the side on which it hides neither the rider nor the arrow and its goal. Its tip stays over the speaker.</summary>
/// <param name="tip">Where the tip is at first, from 0 at the left end to 1.</param>
/// <param name="width">Of the bubble.</param>
internal sealed class BubbleSide(float tip, float width) : Component, ILateStep
{
    private const float Room = 40; // units around the bubble
    private const float Seconds = 0.3f;

    private static readonly float[] Tips = [0.5f, 0.88f, 0.12f];

    private IPlayer _player = null!;
    private float _wanted = tip;

    public float Tip { get; private set; } = tip;

    void ILateStep.LateStep(float seconds)
    {
        if (World.Views.Camera?.Object.Position is not { } eye) return;
        if (Hides(_wanted, eye))
            foreach (var other in Tips)
            {
                if (Hides(other, eye)) continue;
                _wanted = other;
                break;
            }
        Tip = Tip.Toward(_wanted, seconds / Seconds);
        Object.Rectangle.Position = new((Tips[0] - Tip) * width, 0);
    }

    [Inject]
    private void Construct(IPlayer player) => _player = player;

    private bool Hides(float tip, Vector3 eye)
    {
        if (Covers(tip, eye, _player.CameraTarget.Position)) return true;
        if (World.Find<ShyArrow>() is not { IsWorking: true, IsShown: true } arrow) return false;
        return Covers(tip, eye, arrow.Centre) || Covers(tip, eye, arrow.Goal);
    }

    private bool Covers(float tip, Vector3 eye, Vector3 point)
    {
        if (Plates.Find(Object.Parent!, eye, point) is not { } seen) return false;
        var away = Vector2.Abs(seen - new Vector2((Tips[0] - tip) * width, 0));
        return away.X < width / 2 + Room && away.Y < Object.Rectangle.Size.Y / 2 + Room;
    }
}
