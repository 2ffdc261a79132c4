namespace GameCore.Gameplay.Riding;

/// <summary>
/// Who rides into a gateway and then to the side means what lies behind it. So for a moment after a turn, help may only undo a part of what the last key
/// has made: he may have ridden a little too far. Who has turned because he was stopped is free to go back.
/// </summary>
internal sealed class LastKey
{
    private const float Moment = 1, Pause = 0.3f; // seconds: after the turn, and between two keys
    private const float Turned = 0.77f, Back = -0.2f; // the cosines of angles between two keys: for another one, and for one that leads back
    private const float Undone = 0.5f, ALittle = 0.05f; // the share of it that may be lost, and metres
    private const float GetsOn = 0.5f; // metres a second

    private Vector3 _key, _before, _from;
    private float _made;
    private double _turnedAt, _heldAt;

    /// <param name="steering">Where it is steered now.</param>
    /// <param name="here">Where it is.</param>
    /// <param name="velocity">What it makes.</param>
    /// <param name="now">Seconds.</param>
    public Steering Keep(in Steering steering, Vector3 here, Vector3 velocity, double now)
    {
        if (now - _heldAt > Pause) (_key, _before, _from) = (steering.Ahead, default, here);
        _heldAt = now;
        if (Vector3.Dot(steering.Ahead, _key) < Turned)
        {
            _before = Vector3.Dot(steering.Ahead, _key) > Back && Vector3.Dot(velocity, _key) > GetsOn ? _key : default;
            _made = Vector3.Dot(here - _from, _key);
            (_key, _from, _turnedAt) = (steering.Ahead, here, now);
        }
        if (_before == default || now - _turnedAt > Moment) return steering;
        return steering with { Before = _before, BackFromBefore = MathF.Max(ALittle, _made * Undone) };
    }
}
