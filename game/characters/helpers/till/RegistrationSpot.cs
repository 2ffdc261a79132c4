namespace GameCore.Gameplay.AI;

/// <summary>A till that can be served.</summary>
public sealed class RegistrationSpot : IPrioritized
{
    /// <summary>Smaller ones come first. It grows with each guest served, so that all tills have their turn.</summary>
    public int Priority { get; set; }

    /// <summary>Where whoever serves stands.</summary>
    public required InteractableArea InteractableArea { get; init; }

    public required IActorHolder ActorHolder { get; init; }

    /// <summary>Until then the player serves there himself.</summary>
    public FirstTime? FirstTime { get; init; }

    public int GuestsCount => ActorHolder.Slots.Count - ActorHolder.GetFreeSlotsAmount();

    /// <summary>The player does not serve there, and neither do two.</summary>
    public bool IsFree => InteractableArea.EntitiesInsideCount <= 1 && !InteractableArea.Holds(InteractionEntityType.Player);

    /// <summary>Somebody waits, nobody serves, and the first in line is not a famous guest whom the player is to decide about.</summary>
    public bool IsInNeed => InteractableArea.IsInteractionEnabled && IsFree && HasGuest;

    /// <summary>A guest is there or on his way, and the work itself has yet to begin.</summary>
    public bool IsAboutToOpen => !InteractableArea.IsInteractionEnabled && HasGuest;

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
}
