namespace Content.Places;

/// <summary>Who stands on a mark when it comes up has not chosen to work there, and may not even see it yet. He begins with his next step.</summary>
internal sealed class FirstStep : Component
{
    private const float AtOnce = 1, Never = float.PositiveInfinity; // seconds
    private const float Step = 0.3f; // metres

    private bool _isAsked;
    private double _shownAt;
    private Vector3? _stoodAt;

    /// <summary>For how many seconds he is to stand there before he begins.</summary>
    public float Hesitation(IInteractionEntity one)
    {
        if (one is not GameCore.Gameplay.Player) return 0;
        if (!_isAsked && World.Clock.Time - _shownAt < AtOnce) _stoodAt = one.Object.Position;
        _isAsked = true;
        if (_stoodAt is { } spot && Vector3.Distance(spot, one.Object.Position) > Step) _stoodAt = null;
        return _stoodAt == null ? 0 : Never;
    }

    protected override void OnEnabled()
    {
        _isAsked = false;
        _stoodAt = null;
        _shownAt = World.Clock.Time;
    }
}
