using Content.Guests;

namespace Content.Scenes;

/// <summary>The guests who come on foot.</summary>
internal sealed class WalkingGuestsPart : IScenePart
{
    public void Build(SceneInMaking scene) => scene.Entrances.AddRange(GuestFlow.Build(scene.Root.AddChild("Guests"), scene.Places, scene.Guest));
}
