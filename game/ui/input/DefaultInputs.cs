namespace Kestrum.Core.Input;

/// <summary>What the game listens to: one finger, or the left button of the mouse, and the four keys for walking.</summary>
internal sealed class DefaultInputs(World world) : IDisposable
{
    private IDisposable? _listening;

    public DirectionKeys MovementKeys { get; set; } = new(Key.W, Key.S, Key.A, Key.D);

    /// <summary>The finger went down, or up.</summary>
    public event Action? PrimaryTouchStarted, PrimaryTouchCanceled;

    /// <summary>In pixels from the lower left corner.</summary>
    public Vector2 PrimaryPosition => new(world.Input.Pointer.X, world.Input.Size.Y - world.Input.Pointer.Y);

    /// <summary>At most 1 long.</summary>
    public Vector2 Movement
    {
        get
        {
            var way = MovementKeys.Read(world.Input);
            return way.LengthSquared() > 1 ? Vector2.Normalize(way) : way;
        }
    }

    public void Enable() => _listening ??= world.Frame.On(Phase.Input, Listen);

    public void Disable()
    {
        _listening?.Dispose();
        _listening = null;
    }

    public void Dispose() => Disable();

    private void Listen()
    {
        var events = world.Input.Events;
        for (var i = 0; i < events.Count; i++)
        {
            if (events[i].Kind == InputKind.PointerDown) PrimaryTouchStarted?.Invoke();
            if (events[i].Kind == InputKind.PointerUp) PrimaryTouchCanceled?.Invoke();
        }
    }
}
