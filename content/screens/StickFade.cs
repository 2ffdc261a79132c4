namespace Content.Screens;

/// <summary>The stick on the screen gets out of sight while the keys steer, and is back as soon as the pointer takes it.</summary>
public sealed class StickFade : Component, IFrameStep
{
    private const float Faint = 0.15f, FadeTime = 1.5f;

    private bool _areKeysInUse;

    public required SimpleInput Steering { get; init; }

    public required Group Stick { get; init; }

    void IFrameStep.FrameStep(float seconds)
    {
        if (Steering.Way != default) _areKeysInUse = true;
        if (Steering.Joystick.IsHeld)
        {
            _areKeysInUse = false;
            Stick.Opacity = 1;
        }
        if (_areKeysInUse && Stick.Opacity > Faint) Stick.Opacity = MathF.Max(Faint, Stick.Opacity - seconds / FadeTime);
    }
}
