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

    /// <summary>With its helpers her feeder serves about 44 guests in ten minutes, and she is not to come more than once in that time.</summary>
    private const float Chance = 1 / 44f;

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
        return new(pair, Chance);

        void Build(SceneObject one) => GuestTemplate.Build(one, new() { AuthoredRewardMultiply = Multiplier }, [look], scene.Kit.Effects, scene.Sounds);
    }
}
