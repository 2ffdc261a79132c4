using Content.Art.People;
using Content.Guests;
using Content.Horses;
using Content.Scenes;

namespace Content.Riders;

/// <summary>The film star who now and then comes in place of an ordinary guest.</summary>
internal static class FamousGuest
{
    public const string Title = "Famous guest";
    public const int Multiplier = 3;

    private const float Chance = 0.1f;

    public static VipRvPresetData Preset(SceneInMaking scene, Template horse, SplineRoad road)
    {
        GuestLook look = new(scene.Kit.People[Cast.FilmStar.Name], Cast.FilmStar.Size);
        var pair = new RidingPair
        {
            HorseTemplate = horse,
            HorseStyles = scene.Container.Get<HorseStyles>().VipVisitors,
            CustomerTemplate = new(Title, Build),
            SplineRoad = road,
        };
        return new(pair, Chance);

        void Build(SceneObject one) => GuestTemplate.Build(one, new() { AuthoredRewardMultiply = Multiplier }, [look], scene.Kit.Effects, scene.Sounds);
    }
}
