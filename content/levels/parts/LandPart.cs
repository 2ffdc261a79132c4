/*
 * Binds the country into the container, builds the stage from it, and hangs on that stage what
 * furnishes, unveils and blocks it. The predicate passed to the build picks out things that are
 * breakable or paid for. Roles are gathered in one PieceRoles, whose Furnish the stage then
 * receives, and the camera is installed last, at the start position.
 */
using Content.Art.Pieces;
using Content.Economy;
using Content.Scenes;
using Content.Talkers;

namespace Content.Levels;

/// <summary>The ground, the woods, the things that only stand there, and the camera that looks at it all.</summary>
internal sealed class LandPart : IScenePart
{
    public void Build(SceneInMaking scene)
    {
        var country = scene.Country;
        var start = scene.Scenery.StartPosition;
        scene.Container.BindExisting(country);
        scene.Container.Get<World>().Views.Prepare(scene.Kit.Horses.Pictures);
        var stage = country.Build(scene.Root, static thing => BreakableStands.IsBreakable(thing) || PaidPlaces.Include(thing));
        var roles = Roles(scene);
        // The fences' role is a method of a component on the stage, so it can only be given once
        // the stage is built.
        roles.Give([.. PieceArt.Fences.Keys], stage.Object.Add(new TallFences(scene.Kit.Pieces, scene.Scenery)).Watch);
        stage.Furnish = roles.Furnish;
        stage.Object.Add(new SceneryProgress(stage, stage.Object.Add(new Unveiling(stage))));
        stage.Object.With(new StepsOut(start), new AreaBlockerInitializer());
        new CameraControllerInstaller(CameraRig.At(start, scene.Kit.Effects[scene.Scenery.Air])).Install(scene.Container);
    }

    private static PieceRoles Roles(SceneInMaking scene)
    {
        var roles = new PieceRoles(scene.Kit.Pieces);
        new Furnishings(scene.Kit.Pieces, scene.Currencies, scene.Sounds).Give(roles);
        new SunkenSigns(scene).Give(roles);
        new Props(scene.Kit.Pieces).Give(roles);
        new CountryLife(scene.Kit.Pieces, scene.Sounds).Give(roles);
        new GardenLife(scene.Sounds).Give(roles);
        Curiosities.Give(roles);
        return roles;
    }
}
