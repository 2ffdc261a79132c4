using Content.Art.People;

namespace Content.Templates;

/// <summary>
/// A rider who has had nothing to do for a while turns round to the player, who would otherwise know little more of him than his hat.
/// From what he has just been shown from near by, such as a newborn foal, he turns away only by walking on.
/// </summary>
internal sealed class LooksRound(Animator figure, IPlayer rider) : Component, IFrameStep
{
    private const float Patience = 2.5f; // seconds
    private const float Aslant = 35, DegreesASecond = 260;

    private ICameraController? _camera;
    private float _idleFor;
    private bool _isWatching;

    private bool IsIdle => figure.State == PersonMoves.Goes && !rider.IsMoving && !_isWatching;

    public void FrameStep(float seconds)
    {
        _isWatching = _camera is { IsCloseUp: true } || _isWatching && !rider.IsMoving;
        _idleFor = IsIdle ? _idleFor + seconds : 0;
        if (_idleFor < Patience || _camera == null) return;
        var away = Angles.Between(Object.Yaw, _camera.MainCamera.Object.Yaw + 180);
        var left = MathF.Abs(away) - Aslant;
        if (left > 0.1f) Object.Yaw += MathF.CopySign(MathF.Min(left, DegreesASecond * seconds), away);
    }

    [Inject]
    private void Construct(ICameraController? camera = null) => _camera = camera;
}
