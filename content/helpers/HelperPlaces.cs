using Content.Art.People;
using Content.Places;
using Content.Scenes;

namespace Content.Helpers;

/// <summary>Who is hired at which place.</summary>
internal sealed class HelperPlaces(UsedPlaces used, PeopleArt people)
{
    private const string Tills = "assistant_cassa";

    private static readonly Dictionary<string, string[]> Carriers = new()
    {
        ["assistant_chips"] = ["crisps"], ["assistant_soda"] = ["lemonade"], ["assistant_wash_bucket"] = ["soap"], ["assistant_papers"] = ["paper", "saddle"],
    };

    public static bool Has(Place place) => place.Name == Tills || Carriers.ContainsKey(place.Name);

    /// <summary>Sets up the place behind a price.</summary>
    public IPlaceBuilder Build(SceneObject home, string scene, Mark price)
    {
        home.LocalPosition = new(price.Place.X, 0, price.Place.Z);
        var (id, stars) = ($"{scene}_{price.Place.Name}", price.Missions[0].Stars);
        return price.Place.Name == Tills
            ? TillHelper.Build(home, id, stars, used.Tills, people.Template("Till"), people.Template("StarTill"))
            : CarrierHelper.Build(home, id, stars, used.Root, Carriers[price.Place.Name], people.Template("Carrier"), people.Template("StarCarrier"));
    }
}
