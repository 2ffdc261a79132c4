namespace GameCore.UI;

/// <summary>The two axes by which the rider is steered: the stick on the screen, the keys, or a play. It rests while a screen covers the game.</summary>
public sealed class SimpleInput : UIRootElementMono
{
    private IInputBasicService _inputBasicService = null!;
    private IUIChainService _uiChain = null!;
    private SteeringHolds _holds = null!;

    public required Joystick Joystick { get; init; }

    /// <summary>They steer beside the usual four.</summary>
    public DirectionKeys Arrows { get; init; } = new(Key.Up, Key.Down, Key.Left, Key.Right);

    /// <summary>To the right and forward, at most 1 long.</summary>
    public Vector2 Way => IsSteering ? Wanted : default;

    /// <summary>Whether he would like to go somewhere, even while something keeps him.</summary>
    public bool IsPushed => Wanted != default;

    private Vector2 Wanted
    {
        get
        {
            var way = Joystick.Value + _inputBasicService.GetMovementVector() + Arrows.Read(World.Input) + World.Input.Stick;
            return way.LengthSquared() > 1 ? Vector2.Normalize(way) : way;
        }
    }

    private bool IsSteering => _uiChain.IsRunningInBackground && !World.Interface.Pointer.HasKeys && !_holds.IsHeld;

    /// <summary>"Horizontal" or "Vertical".</summary>
    public float GetAxis(string axis) => axis switch { "Horizontal" => Way.X, "Vertical" => Way.Y, _ => 0 };

    protected override void OnEnabled() => World.Interface.Pointer.Frame.IsSteering = () => this.IsAlive() && IsWorking && IsSteering;

    [Inject]
    private void Construct(IInputBasicService inputBasicService, IUIChainService uiChain, SteeringHolds holds)
    {
        _inputBasicService = inputBasicService;
        _uiChain = uiChain;
        _holds = holds;
    }
}
