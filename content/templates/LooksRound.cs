using Content.Art.People;

namespace Content.Templates;

/// <summary>A rider who has had nothing to do for a while turns round to the player, who would otherwise know little more of him than his hat.</summary>
internal sealed class LooksRound(Animator figure, IPlayer rider) : Component, IFrameStep
{
    private const float Patience = 2.5f; // seconds
    private const float Aslant = 35, DegreesASecond = 260;

    private ICameraController? _camera;
    private float _idleFor;

    private bool IsIdle => figure.State == PersonMoves.Goes && !rider.IsMoving && _camera is { IsCloseUp: false };

    public void FrameStep(float seconds)
    {
        _idleFor = IsIdle ? _idleFor + seconds : 0;
        if (_idleFor < Patience) return;
        var away = Angles.Between(Object.Yaw, _camera!.MainCamera.Object.Yaw + 180);
        var left = MathF.Abs(away) - Aslant;
        if (left > 0.1f) Object.Yaw += MathF.CopySign(MathF.Min(left, DegreesASecond * seconds), away);
    }

    [Inject]
    private void Construct(ICameraController? camera = null) => _camera = camera;
}
