namespace GameModules.ResourceSpending;

/// <summary>A place that can be built and upgraded.</summary>
public interface IPlaceBuilder
{
    bool IsPlaced { get; }

    int Level { get; }

    /// <summary>It was built or upgraded and has finished popping up.</summary>
    event PlaceBuilderEventHandler OnPlaced;

    /// <summary>It stands there again at the start of a scene. Comes while it is initialised.</summary>
    event PlaceBuilderEventHandler OnPlacedImmediately;

    void Initialize();

    void Build();
}
