namespace Content.Interface;

/// <summary>A button gives way under the pointer, comes a little closer when it is near, and turns grey while it does not answer.</summary>
public sealed class Give : Lens
{
    private const float PressSeconds = 0.12f, Pressed = 0.9f, Hovered = 1.03f, Sinks = 6, Grey = 0.85f;

    private double _seen;

    /// <summary>What only rests for a moment keeps its colours.</summary>
    public bool KeepsColors { get; set; }

    /// <summary>How far it is pushed in, from 0 to 1.</summary>
    public float Push { get; private set; }

    public bool IsGrey => IsBlocked && !KeepsColors;

    private bool IsBlocked => Object.Find<BaseTouchHandlerMono>() is { Interactable: false };

    protected override Sight Look(Sight sight, Rect box)
    {
        if (Object.Find<Button>() is not { } button) return sight;
        if (World.Clock.RealTime != _seen)
        {
            var way = (float)(World.Clock.RealTime - _seen) / PressSeconds;
            Push = Math.Clamp(Push + (button.IsDown ? way : -way), 0, 1);
            _seen = World.Clock.RealTime;
        }
        var share = Push * (2 - Push);
        sight = sight.Pose(box.Middle, new(float.Lerp(button.IsHovered && !IsBlocked ? Hovered : 1, Pressed, share)), 0, new(0, share * Sinks));
        return IsGrey ? sight with { Grey = Grey * (Object.Find<Face>()?.Color.G ?? 1) } : sight; // a flash of red is seen
    }
}
