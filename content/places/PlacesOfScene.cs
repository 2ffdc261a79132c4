using Content.Scenes;

namespace Content.Places;

internal static class PlacesOfScene
{
    extension(SceneInMaking scene)
    {
        /// <summary>What the rider, the helpers and the guests use. The part that builds them binds them in the scene's container.</summary>
        public UsedPlaces Places => scene.Container.Get<UsedPlaces>();
    }
}
