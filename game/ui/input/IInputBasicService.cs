namespace Kestrum.Core.Input;

internal interface IInputBasicService
{
    event Action? OnTouch;

    event Action? OnRelease;

    /// <summary>In pixels from the lower left corner.</summary>
    Vector2 GetTouchPosition();

    /// <summary>Where the four keys lead: right and forward.</summary>
    Vector2 GetMovementVector();
}
