using Content.Interface;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>
/// The frame that keys move over every screen. It glides, so that the eye can follow, and comes with what it is around.
/// </summary>
internal sealed class KeyFrameLook : Component, ILateStep
{
    private const float Distance = 5, Thick = 6, Rim = 3; // close enough to hide nothing beside the control
    private const float Quick = 22; // shares of its way that it makes in a second

    public static readonly Template Template = new("KeyFrame", one =>
    {
        one.Full().With(new Canvas { Order = ScreenOrder.KeyFrame }, new Group { CatchesPointer = false });
        var look = one.Add(new KeyFrameLook());
        one.On((brush, _) => look.Paint(brush));
    });

    private Rect? _box;
    private float _opacity, _radius;
    private Tween _hop;

    private KeyFrame Frame => World.Interface.Pointer.Frame;

    void ILateStep.LateStep(float seconds)
    {
        if (!Frame.IsShown || Frame.Control is not { } control || (_opacity = control.Opacity) <= 0)
        {
            _box = null;
            return;
        }
        _radius = (control.Object.Find<Face>()?.Radius ?? Round) + Distance;
        var goal = OnCanvas(control.OnWindow);
        var share = 1 - MathF.Exp(-Quick * World.Clock.RealDelta);
        _box = _box is { } box ? new(
            float.Lerp(box.X, goal.X, share),
            float.Lerp(box.Y, goal.Y, share),
            float.Lerp(box.Width, goal.Width, share),
            float.Lerp(box.Height, goal.Height, share)) : goal;
    }

    protected override void OnCreated() => Frame.LookedForWayOut += HopAll;

    protected override void OnDestroyed() => Frame.LookedForWayOut -= HopAll;

    /// <summary>Whoever has to choose sees between what.</summary>
    private void HopAll()
    {
        const float high = 24, seconds = 0.6f;
        if (_hop.IsRunning) return;
        foreach (var control in Frame.FindControls())
            if (control.Object.Find<Button>() is { IsIdle: false })
                _hop = control.Object.JumpLocalTo(control.Object.LocalPosition, high, seconds, jumps: 2).InRealTime();
    }

    private Rect OnCanvas(Rect pixels)
    {
        var scale = Object.Get<Canvas>().Scale;
        var corner = (new Vector2(pixels.X, pixels.Y) - World.Input.Size / 2) / scale;
        return new(corner.X, corner.Y, pixels.Width / scale, pixels.Height / scale);
    }

    private void Paint(Brush brush)
    {
        if (_box is not { } box) return;
        var around = box.Grow(Distance + MathF.Sin((float)brush.Time * 5));
        var radius = MathF.Min(around.Height / 2, _radius);
        brush.Ring(around.Grow(Rim), radius + Rim, Thick + 2 * Rim, White.WithOpacity(_opacity), White.WithOpacity(_opacity));
        brush.Ring(around, radius, Thick, Blue.Top.WithOpacity(_opacity), Blue.Bottom.WithOpacity(_opacity));
        if (Frame.Control.IsAlive()) Frame.Control.PaintOutside(brush); // a badge on its corner is seen whole
    }
}
