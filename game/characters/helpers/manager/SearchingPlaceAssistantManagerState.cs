/*
 * Gathers the workplaces with helpers other than her current one, and draws one at random for the
 * walking state to use.
 */
namespace GameCore.Gameplay.AI.States;

/// <summary>Chooses another workplace with helpers, or the same again if there is no other.</summary>
internal sealed class SearchingPlaceAssistantManagerState(
    AssistantManagerStateMachine stateMachine,
    AssistantManager manager)
    : IState, IUpdateableState
{
    private readonly List<AssistantWorkplaceVolume> _others = [];

    public void Enter() { }

    public void Update()
    {
        var all = manager.Context.InteractionPlaces;
        _others.Clear();
        for (var i = 0; i < all.Count; i++)
            if (all[i] != manager.TargetWorkplace && all[i].HasAssistant()) _others.Add(all[i]);
        // With no other candidate she keeps her current one. If she has none yet either, she stays
        // in this state and looks again in the next update.
        manager.TargetWorkplace = _others.GetRandom(manager.World.Chance) ?? manager.TargetWorkplace;
        if (manager.TargetWorkplace != null) stateMachine.Enter<MoveToInteractingPlaceAssistantManagerState>();
    }

    public void Exit() { }
}
