namespace Content.Helpers;

/// <summary>All that the builder of a helper is told.</summary>
/// <param name="Home">Where he is hired, and rests.</param>
/// <param name="Id">Under which it is remembered who was hired.</param>
/// <param name="Basic">What the usual helper looks like.</param>
/// <param name="Star">And the fast one.</param>
internal sealed record Job(SceneObject Home, string Id, Template Basic, Template Star)
{
    /// <summary>What the player gets for hiring him.</summary>
    public int Stars { get; init; }

    /// <summary>What his card says of him.</summary>
    public string Sentence { get; init; } = "";

    /// <summary>Where he fetches his wares, or the pump that he works.</summary>
    public IReadOnlyList<SceneObject> Sources { get; init; } = [];

    /// <summary>What he looks after.</summary>
    public IReadOnlyList<SceneObject> WorkPlaces { get; init; } = [];

    /// <summary>What he carries, by name.</summary>
    public string[] Wares { get; init; } = [];

    /// <summary>Both variants of a helper with this trade.</summary>
    public AssistantData[] Both(Func<Component[]> trade) => HelperTemplate.Both(Basic, Star, Sentence, trade);

    public AssistantSpawner Offer(AssistantFactory factory) =>
        Home.Add(new AssistantSpawner { UniqueID = Id, Stars = Stars, AssistantFactory = Home.Add(factory) });
}
