namespace GameCore.Gameplay.AI;

internal sealed class HorseFactory(IPoolService poolService) : IHorseFactory
{
    public IHorseActor CreateHorseActor(Template template, IHorseFactory.LocationProperty location, HorseVisualStyle look)
    {
        var horse = poolService.Spawn<IHorseActor>(template, location.WorldPosition, location.WorldRotation, location.Parent);
        horse.VisualController.SetVisualStyle(look);
        return horse;
    }
}
