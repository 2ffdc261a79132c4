namespace GameCore.Gameplay.Interactable;

/// <summary>What somebody has to do by hand for each guest of a place: beside a horse or behind a counter.</summary>
public static class HandWork
{
    /// <summary>Nothing where guests only need what lies on a shelf.</summary>
    public static WaitTimeInAreaInteractionBehavior? Of(ActorInteractablePlace place) =>
        place.Object.All<WaitTimeInAreaInteractionBehavior>().Find(static work => work is not ToolInteractionBehavior);

    /// <summary>It has a helper, and no guest waits for the player's own hands.</summary>
    public static bool IsLeftToHelpers(ActorInteractablePlace place) => IsLeftToHelpers(place, Of(place));

    /// <param name="place">Where guests are served.</param>
    /// <param name="work">Its handwork, for who asks often and knows it.</param>
    public static bool IsLeftToHelpers(ActorInteractablePlace place, WaitTimeInAreaInteractionBehavior? work) =>
        place.HasAssistant && (work == null || place.IsLeftTo<RegisterAssistant>());
}
