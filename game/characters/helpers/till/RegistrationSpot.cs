namespace GameCore.Gameplay.AI;

/// <summary>A till that can be served.</summary>
public sealed class RegistrationSpot : IPrioritized
{
    private const float Halt = 1; // second

    private static readonly Predicate<IInteractionEntity> _isPassing = static one => one is Player rider && rider.Intent.Rested() < Halt;

    /// <summary>Smaller ones come first. It grows with each guest served, so that all tills have their turn.</summary>
    public int Priority { get; set; }

    /// <summary>Where whoever serves stands.</summary>
    public required InteractableArea InteractableArea { get; init; }

    public required IActorHolder ActorHolder { get; init; }

    /// <summary>Until then the player serves there himself.</summary>
    public FirstTime? FirstTime { get; init; }

    /// <summary>It takes both feet on the ground: a player who stops there in the saddle does not do it, and whoever does goes on at his side.</summary>
    public bool IsOnFoot { get; init; }

    public int GuestsCount => ActorHolder.Slots.Count - ActorHolder.GetFreeSlotsAmount();

    /// <summary>The player does not serve there, and neither do two.</summary>
    public bool IsFree => IsOnFoot && Rider != null
        ? InteractableArea.EntitiesInsideCount <= 2
        : InteractableArea.EntitiesInsideCount <= 1 && !InteractableArea.Holds(InteractionEntityType.Player);

    /// <summary>Whoever serves there stays. The player takes nobody's place by coming past, or by a moment's halt.</summary>
    public bool IsLeftToHelper => IsFree || InteractableArea.FindInside(_isPassing) != null;

    /// <summary>Somebody waits, nobody serves, and the first in line is not a famous guest whom the player is to decide about.</summary>
    public bool IsInNeed => InteractableArea.IsInteractionEnabled && IsFree && HasGuest;

    /// <summary>A guest is there or on his way, and the work itself has yet to begin.</summary>
    public bool IsAboutToOpen => !InteractableArea.IsInteractionEnabled && HasGuest;

    /// <summary>The middle of the mark, or the side of the horse that stands on it.</summary>
    public Vector3 Footing => Rider is { IsMoving: false, CurrentMoveController.Transform: var horse } && FindRoom(horse) is { } beside
        ? beside
        : InteractableArea.Object.Position;

    private Player? Rider => InteractableArea.World.Find<Player>() is { Interactor.IsCarried: true } player
        && Vector3.Distance(player.Interactor.Ground, InteractableArea.Object.Position) < NearMark.HalfStep ? player : null;

    private bool HasGuest
    {
        get
        {
            if (FirstTime is { IsOver: false }) return false;
            for (var i = 0; i < ActorHolder.Slots.Count; i++)
                if (ActorHolder.Slots[i].Actor is { } first) return first is not IRvActor { IsReward: true, VipState: VipRvState.Waiting };
            return false;
        }
    }

    /// <summary>Rather on the side from which he is seen, and not between two horses where there is no room for him.</summary>
    private Vector3? FindRoom(SceneObject horse)
    {
        const float Flank = 0.75f, Stride = 0.8f; // metres from its spine, and along it
        var mark = InteractableArea.Object.Position;
        var ahead = Math.Clamp(horse.ToLocal(mark).Z, -Stride, Stride);
        var near = Vector3.Dot(horse.Right, horse.World.Views.Hither) < 0 ? -Flank : Flank;
        Vector3? narrow = null;
        foreach (var side in (ReadOnlySpan<float>)[near, -near])
        {
            var spot = horse.ToWorld(new(side, 0, ahead));
            if (Vector3.Distance(spot, mark) >= NearMark.OnPaint || !horse.World.Space.Ways.IsFree(spot)) continue;
            if (!horse.Get<Bulk>().IsInOther(spot)) return spot;
            narrow ??= spot;
        }
        return narrow;
    }
}
