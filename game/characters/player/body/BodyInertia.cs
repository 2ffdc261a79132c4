namespace GameCore.Gameplay;

/// <summary>
/// A body on a soft spring: it lags behind when its owner starts, stops or turns. The figure leans with it, and a stack bends
/// the more the higher it is.
/// </summary>
public sealed class BodyInertia : Component, ILateStep
{
    private const float Stiffness = 130, Damping = 11;
    private const float LongestStep = 0.02f; // seconds; with longer ones the spring would swing itself up
    private const float Fastest = 20; // metres a second; who seems faster was put elsewhere
    private const float RestingLean = 1e-5f, RestingSpeed = 1e-4f; // squared

    private Vector3 _position, _velocity, _lean, _speed;
    private bool _isPlaced;

    /// <summary>What leans: the root of the figure.</summary>
    public required SceneObject Body { get; init; }

    /// <summary>What he carries, if anything sways with him.</summary>
    public IItemHolder? Stack { get; init; }

    /// <summary>Degrees for each metre per second that the speed changes within a moment.</summary>
    public float Lean { get; init; } = 2.2f;

    /// <summary>Metres that an item one metre up the stack is left behind, for the same.</summary>
    public float Sway { get; init; } = 0.16f;

    public float Weight { get; set; } = 1;

    private CharacterItemHolderController? Arms => field ??= Object.Find<CharacterItemHolderController>();

    public void ResetBodies()
    {
        _lean = default;
        _speed = default;
        _velocity = default;
        _isPlaced = false;
    }

    public void LateStep(float seconds)
    {
        if (seconds <= 0) return;
        var position = Object.Position;
        var velocity = _isPlaced ? (position - _position) / seconds : default;
        if (velocity.LengthSquared() > Fastest * Fastest) velocity = _velocity;
        var change = (velocity - _velocity) with { Y = 0 };
        _position = position;
        _velocity = velocity;
        _isPlaced = true;

        _lean -= change;
        Swing(seconds);
        Bend(Vector3.Transform(_lean, Quaternion.Inverse(Object.Rotation)) * Weight);
    }

    private void Swing(float seconds)
    {
        for (var left = seconds; left > 0; left -= LongestStep)
        {
            var step = MathF.Min(left, LongestStep);
            _speed += (-_lean * Stiffness - _speed * Damping) * step;
            _lean += _speed * step;
        }
        if (_lean.LengthSquared() < RestingLean && _speed.LengthSquared() < RestingSpeed)
        {
            _lean = default;
            _speed = default;
        }
    }

    private void Bend(Vector3 lean)
    {
        Body.LocalRotation = Angles.Turn(lean.Z * Lean, 0, -lean.X * Lean);
        if (Stack == null || Stack.IsEmpty || Arms is { IsLoadElsewhere: true }) return;
        for (var i = 0; i < Stack.Slots.Count; i++)
            if (Stack.Slots[i] is { Item: { } item } slot) item.Object.LocalPosition = lean * (Sway * MathF.Pow(slot.Transform.LocalPosition.Y, 2));
    }
}
