namespace GameCore.Gameplay.Environment;

/// <summary>A part of the ranch where helpers work.</summary>
public sealed class AssistantWorkplaceVolume : Component
{
    private readonly List<ActorInteractablePlace> _manned = new(8);

    public ActorInteractablePlace[] ActorPlaces { get; init; } = [];

    /// <summary>As seen from its object.</summary>
    public Vector3 Center { get; init; }

    public Vector3 Extents { get; init; } = new(0.5f);

    public bool HasAssistant()
    {
        foreach (var place in ActorPlaces)
            if (place.HasAssistant) return true;
        return false;
    }

    /// <summary>One of the places with a helper.</summary>
    public ActorInteractablePlace? GetActorInteractablePlace()
    {
        _manned.Clear();
        foreach (var place in ActorPlaces)
            if (place.HasAssistant) _manned.Add(place);
        return _manned.GetRandom(World.Chance);
    }

    /// <summary>The x and z of a spot inside.</summary>
    public Vector2 GetRandomPointInVolume()
    {
        var x = new Vector2(Center.X - Extents.X, Center.X + Extents.X).GetRandom(World.Chance);
        var z = new Vector2(Center.Z - Extents.Z, Center.Z + Extents.Z).GetRandom(World.Chance);
        var point = Object.ToWorld(new(x, 0, z));
        return Flattening.Flat(point);
    }
}
