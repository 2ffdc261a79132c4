/*
 * Sends the rider to fetch a tool, then with it to the broken post.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Bringing a tool to a place that has broken down.</summary>
internal sealed class Mending(ActorInteractablePlace place, ToolInteractionBehavior repair, Fetching tools) : Chore(place)
{
    /// <summary>
    /// Earnings multiplies the place's current income by this.
    /// </summary>
    public override int Guests => repair.BreakdownFrequency;

    /// <summary>
    /// Leaves out the way to the first stop, which Earnings adds.
    /// </summary>
    public override float Seconds => repair.Time + (tools.IsCarried ? 0 : tools.WayTo(repair.Post));

    public override SceneObject? GetNextStop()
    {
        if (!repair.IsBroken || Place.IsLeftTo<ToolAssistant>()) return null;
        return tools.IsCarried ? repair.Post : tools.GetSource();
    }
}
