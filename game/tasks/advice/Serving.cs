namespace GameCore.Gameplay.Tasks;

/// <summary>Standing at a spot for a guest: behind a counter, or beside a horse.</summary>
internal sealed class Serving(ActorInteractablePlace place, WaitTimeInAreaInteractionBehavior work) : Chore(place)
{
    public override float Seconds => work.Time;

    /// <summary>Where he may wait for the next guest, unless a helper does.</summary>
    public SceneObject? Post => Place.IsActiveAndEnabled && !IsLeftTo<RegisterAssistant>() ? work.Post : null;

    public override SceneObject? GetNextStop() => work.IsWorking ? Post : null;
}
