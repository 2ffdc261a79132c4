namespace Content.Places;

/// <summary>A tub beneath a horse's nose or a towel round its head is gone when she is ridden away from her treat. Only a cloud may follow.</summary>
internal sealed class StaysBehind : Component, ILateStep
{
    private const float Leaving = 1.2f, Seconds = 0.25f; // metres

    private View _view = null!;
    private Vector3? _from;
    private bool _hasLeft;

    void ILateStep.LateStep(float seconds)
    {
        _from ??= Object.Position.WithY(0);
        _hasLeft |= Vector3.Distance(_from.Value, Object.Position.WithY(0)) > Leaving;
        if (_hasLeft) _view.Opacity = _view.Opacity.Toward(0, seconds / Seconds);
    }

    protected override void OnCreated() => _view = Object.Get<View>();

    protected override void OnEnabled()
    {
        _from = null;
        _hasLeft = false;
        _view.Opacity = 1;
    }
}
