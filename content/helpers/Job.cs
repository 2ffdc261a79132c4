using Content.Places;

using Content.Tables;

namespace Content.Helpers;

/// <summary>All that the builder of a helper is told.</summary>
/// <param name="Home">Where he is hired, and rests.</param>
/// <param name="Id">Under which it is remembered who was hired.</param>
/// <param name="Basic">What the usual helper looks like.</param>
/// <param name="Star">And the fast one.</param>
internal sealed record Job(SceneObject Home, string Id, Template Basic, Template Star)
{
    private const float Pace = 2.5f, StarPace = 4;

    /// <summary>What he is called in the scene, whoever he is.</summary>
    public string Name { get; init; } = "";

    /// <summary>What the player gets for hiring him.</summary>
    public int Stars { get; init; }

    /// <summary>What his card says of him.</summary>
    public string Sentence { get; init; } = "";

    /// <summary>Where he fetches his wares, or the pump that he works.</summary>
    public IReadOnlyList<SceneObject> Sources { get; init; } = [];

    /// <summary>Where he gets rid of what is left over.</summary>
    public TrashCan? Can { get; init; }

    /// <summary>What he leaves to the player at first. Without a story there is nothing.</summary>
    public FirstTimes? FirstTimes { get; init; }

    /// <summary>What he looks after.</summary>
    public IReadOnlyList<SceneObject> WorkPlaces { get; init; } = [];

    /// <summary>Those of them that guests come to.</summary>
    public ActorInteractablePlace[] Served => [.. WorkPlaces.Select(place => place.Find<ActorInteractablePlace>()).OfType<ActorInteractablePlace>()];

    /// <summary>Where what his places make is needed.</summary>
    public Site[] Customers { get; init; } = [];

    /// <summary>Places like his at which nobody can be hired.</summary>
    public Site[] LeftToPlayer { get; init; } = [];

    /// <summary>What he carries, by name.</summary>
    public string[] Wares { get; init; } = [];

    /// <summary>How many of them at once.</summary>
    public int Armful { get; init; } = HelperRow.UsualArmful;

    /// <summary>The usual helper with this trade, and the fast one that a film brings.</summary>
    public AssistantData[] Both(Func<Component[]> trade) =>
    [
        Variant(AssistantData.AssistantType.Basic, $"{Name} helper", Basic, Pace, trade),
        Variant(AssistantData.AssistantType.RV, $"Star{Name} helper", Star, StarPace, trade) with { Description = $"{Sentence} Quicker than a foal!" },
    ];

    public AssistantSpawner Offer(AssistantFactory factory) =>
        Home.Add(new AssistantSpawner { UniqueID = Id, Stars = Stars, AssistantFactory = Home.Add(factory) });

    private AssistantData Variant(AssistantData.AssistantType type, string name, Template look, float pace, Func<Component[]> trade) => new()
    {
        Type = type,
        Template = HelperTemplate.Make(name, look, pace, Wares, Armful, trade),
        Description = Sentence,
        Icon = () => Portraits.Of(look, Home.World),
    };
}
