/*
 * Takes horses from the pool and makes them ready to be seen. The methods build on each other: the
 * first spawns and styles, the second derives the style from a saved horse and adds what it wears,
 * and ShowHorse adds scale and growth at a home.
 */
namespace GameCore.Gameplay.AI;

internal sealed class HorseFactory(IPoolService poolService, IHorseStyleGeneratorService styles, Wardrobe wardrobe) : IHorseFactory
{
    public IHorseActor CreateHorseActor(Template template, IHorseFactory.LocationProperty location, HorseVisualStyle look)
    {
        var horse = poolService.Spawn<IHorseActor>(template, location.WorldPosition, location.WorldRotation, location.Parent);
        horse.VisualController.SetVisualStyle(look);
        return horse;
    }

    public IHorseActor CreateHorseActor(Template template, IHorseFactory.LocationProperty location, HorseSaveData horse)
    {
        var view = CreateHorseActor(template, location, styles.GenerateStyleFrom(horse));
        wardrobe.Dress(view.VisualController, horse.UniqueID);
        return view;
    }

    public IHorseActor ShowHorse(Template template, HorseSaveData horse, SceneObject home)
    {
        var view = CreateHorseActor(template, new(home, home.Position, home.Rotation), horse);
        // Set after spawning, so the size follows home, whatever scale the actor had.
        view.Transform.LocalScale = Vector3.One;
        view.VisualController.SetGrowingStageImmediately(horse.Personal.GrownStage);
        return view;
    }
}
