using Content.Art.People;
using Content.Guests;
using Content.Horses;
using Content.Scenes;

namespace Content.Riders;

/// <summary>The film star who now and then comes in place of an ordinary guest.</summary>
internal static class FamousGuest
{
    public const string Title = "Famous guest", Waiting = "Waits for you";
    public const int Multiplier = 30;

    /// <summary>
    /// She comes about every ten minutes, in which her feeder serves 44 guests with its helpers. Chance alone would now and then send three in a row.
    /// </summary>
    private const float Rest = 360, Chance = 1 / 18f;

    public static VipRvPresetData Preset(SceneInMaking scene, Template horse, SplineRoad road)
    {
        GuestLook look = new(scene.Kit.People[Cast.FilmStar.Name], Cast.FilmStar.Size);
        var pair = new RidingPair
        {
            HorseTemplate = horse,
            HorseLooks = new(scene.Container.Get<HorseStyles>().VipVisitors),
            CustomerTemplate = new(Title, Build),
            SplineRoad = road,
        };
        return new(pair, Chance) { Rest = Rest };

        void Build(SceneObject one) => GuestTemplate.Build(one, new() { AuthoredRewardMultiply = Multiplier }, [look], scene.Kit.Effects, scene.Sounds);
    }
}
