namespace GameModules.BreakableSystem;

/// <summary>
/// How the rider stands to what he breaks: on his own feet, or in the saddle. There his tool is on a longer handle, and what he carries lies behind him.
/// </summary>
public sealed class Stance(IPlayer player)
{
    private const float Handle = 1; // metres
    private const float Aim = 50; // degrees to each side
    private const float Halt = 0.5f; // seconds

    private static readonly Vector3 Height = new(0, 0.6f, 0);

    public bool IsMounted => player.CurrentMoveController != player.MoveController;

    /// <summary>He is there and does nothing else.</summary>
    public bool IsResting => player.CurrentMoveController.IsEnabled && !player.IsMoving && !player.Intent.IsInGreatMoment;

    public Vector3 Eyes => player.CurrentMoveController.Transform.Position + Height;

    /// <summary>So many metres further than on foot.</summary>
    public float Further => IsMounted ? Handle : 0;

    public bool AreHandsFree => IsMounted || player.IsHandsEmpty;

    /// <summary>On horseback he clears nothing else before the rest of what he was sent to, once he has come for that.</summary>
    public bool IsInTurn(BreakableItem item) => item.IsAskedFor || !IsMounted || player.Intent.HeapLeft is not { IsErrand: true };

    /// <summary>It has grown back beside him. Unless he was sent to it, it stays there to be seen until he is steered again.</summary>
    public bool IsNewToHim(BreakableItem item) =>
        item.GrownBackAt > double.MinValue && item.GrownBackAt >= player.Intent.SteeredAt && player.Intent.Goal != item.Object;

    /// <summary>
    /// On foot nobody stops beside it for nothing, but for a great moment. On horseback he has come for it if he was sent there, or stays; and nobody
    /// tries there what is too strong.
    /// </summary>
    public bool HasComeFor(BreakableItem item, bool isTooStrong)
    {
        if (IsNewToHim(item) || player.Intent.HasOnlyLookedOn && !item.IsAskedFor) return false;
        if (!IsMounted) return true;
        if (isTooStrong) return false;
        var rider = player.Intent;
        if (rider.HasComeForElse) return item.IsAskedFor && !rider.AreHandsBusy && rider.HasComeToStay(isPlain: false);
        var isBefore = rider.HasComeToClear || rider.IsFacing(Angles.YawOf(item.Object.Position - rider.Here), Aim);
        return item.IsAskedFor && HasComeAsSent || rider.HasComeToStay(isPlain: item.IsAskedFor || isBefore);
    }

    /// <summary>He has made his way to what he was sent to, and stops there: nobody has to wait and see whether he means it.</summary>
    private bool HasComeAsSent => player.Intent is var rider && rider.Stayed() >= Halt
        && rider.Goal is { Position: var goal } && rider.HasHeadedFor(goal, goal);
}
