/*
 * Holds the register assistant's resting place and his tills, and tells through IJob whether an
 * area is his post.
 */
namespace GameCore.Gameplay.AI;

public sealed record RegisterAssistantContext(SceneObject DefaultLocation, IReadOnlyList<RegistrationSpot> Spots) : IJob
{
    bool IJob.Includes(InteractableArea post)
    {
        // A till without FirstTime counts as his at once, one with it only when that is over.
        for (var i = 0; i < Spots.Count; i++)
            if (Spots[i].InteractableArea == post) return Spots[i].FirstTime is not { IsOver: false };
        return false;
    }
}
