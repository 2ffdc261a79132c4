namespace Content.Horses;

/// <summary>A horse that has been set free comes out and greets the player, and he learns its name.</summary>
internal sealed class FoundHorseMoment(FoundHorse friend, SceneObject place) : MonoCommand
{
    public override void Execute()
    {
        if (place.FindBelow<LooseHorse>() is { } horse) friend.Meet(horse);
    }
}
