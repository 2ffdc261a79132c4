namespace Content.Horses;

/// <summary>A horse that has been set free turns to the player and greets him, and he learns its name.</summary>
internal sealed class FoundHorseMoment(string name, SceneObject place) : MonoCommand
{
    private const float Facing = 215;

    private static readonly Vector3 CloseUp = new(0, 3, -5.2f);

    public override void Execute() => World.Routines.Start(Show(), place);

    private IEnumerator<Wait> Show()
    {
        var closeUp = HorseCloseUp.Begin(place.Parent!, place.Position, CloseUp);
        yield return place.TurnLocalTo(Angles.Turn(0, Facing, 0), HorseCloseUp.Approach).With(Ease.InOutSine).UntilEnd();
        place.FindBelow<BreedingHorse>()?.Object.FindBelow<Animator>()?.SetTrigger(Cues.Greet);
        closeUp.Cheer($"{name} is yours!");
    }
}
