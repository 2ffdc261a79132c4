namespace GameModules.BreakableSystem;

/// <summary>Lets resources burst out of a place. They belong to the player at once; the flight into the bar is the picture of it.</summary>
internal interface IResourceDropperService
{
    void DropResource(Template resourceParticlePrefab, StageResource resource, SceneObject placePoint, float delay = 0);

    /// <summary>An amount in as many parts.</summary>
    void DropResource(
        CurrencyData currencyData,
        Template resourceParticlePrefab,
        PlaceValueNumberInt income,
        int partsCount,
        SceneObject placePoint,
        float delay = 0);
}
