namespace GameModules.InteractableSystem;

/// <summary>
/// Whether a pad means a player who touches its edge. It is wider than its paint, and would answer through the wall of a house, across a hedge or
/// at the foot of its terrace.
/// </summary>
internal sealed class Reach(SceneObject pad)
{
    private const float OtherLevel = 0.8f; // metres
    private const float RoundCounter = 7, Moved = 0.1f; // metres: what a rider reaches over is no longer

    private readonly Way _way = new();
    private Vector3? _asked;
    private bool _isFar;

    private Space Space => pad.World.Space;

    public bool Includes(IInteractionEntity player)
    {
        var feet = player.Interactor.Ground;
        if (MathF.Abs(feet.Y - pad.Position.Y) > OtherLevel) return false;
        if (Vector3.Distance(feet, pad.Position) <= NearMark.OnPaint || Space.IsClear(AtBreast(feet), AtBreast(pad.Position))) return true;
        return player.Interactor.IsCarried && !IsFar(feet);
    }

    private static Vector3 AtBreast(Vector3 spot) => spot + Vector3.UnitY * Views.Breast;

    /// <summary>Searched once for each spot on which he stops.</summary>
    private bool IsFar(Vector3 feet)
    {
        if (_asked is { } asked && Vector3.Distance(asked, feet) < Moved) return _isFar;
        _asked = feet;
        return _isFar = !Space.Ways.Find(feet, pad.Position, _way) || _way.Length > RoundCounter;
    }
}
