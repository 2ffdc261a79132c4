namespace Engine;

/// <summary>On or off; a click turns it over.</summary>
public sealed class Switch : Component, IClick, IControl
{
    private const float Seconds = 0.15f;

    public bool IsOn
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (Object is { IsActive: true })
                World.Tweens.Number(this, static one => one.Way, static (one, way) => one.Way = way, value ? 1 : 0, Seconds).InRealTime();
            else Way = value ? 1 : 0;
            Changed?.Invoke(value);
        }
    }

    /// <summary>How far the knob has come, from 0 (off) to 1 (on).</summary>
    public float Way { get; private set; }

    public event Action<bool>? Changed;

    /// <summary>The player has turned it.</summary>
    public event Action? Clicked;

    void IClick.Click(PointerEvent pointer) => Turn();

    /// <summary>To the right it is on. A press turns it over.</summary>
    bool IControl.Turn(int steps)
    {
        if (steps != 0 && IsOn != steps > 0) Turn();
        return steps != 0;
    }

    private void Turn()
    {
        IsOn = !IsOn;
        Clicked?.Invoke();
    }
}
