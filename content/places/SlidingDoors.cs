using Content.Sounds;

namespace Content.Places;

/// <summary>Two leaves that slide apart before the wall for whoever comes. So nobody stands in one who works close beside the doorway.</summary>
internal sealed record SlidingDoors(GameSounds Sounds)
{
    private const float Reach = 2.4f; // how many metres ahead of somebody they open
    private const float BeforeWall = 0.32f; // metres

    /// <summary>It reaches along x from its own origin.</summary>
    public required Mesh Leaf { get; init; }

    /// <summary>Of both.</summary>
    public required float Width { get; init; }

    /// <param name="doorway">It looks out of the house.</param>
    public void Hang(SceneObject doorway)
    {
        var doors = doorway.AddChild("Doors");
        var door = new MoveDoor
        {
            Targets = [HangLeaf(side: -1), HangLeaf(side: 1)],
            Position = new(new(-Width / 2, 0, 0), IsRelative: true),
            OpenTime = 0.45f,
            CloseTime = 0.8f,
            OpenAudio = Sounds.World("door-open", 0.5f),
            CloseAudio = Sounds.World("door-close", 0.5f),
        };
        doors.Add(door);
        doors.Add(new Trigger { Shape = Shape.Box(Width, 2, 2 * Reach) });
        doors.Add(new DoorsInteractable { InteractionEntityType = InteractionEntityType.All, Doors = [door] });

        SceneObject HangLeaf(int side) => doors.AddChild("Rail", new(side * Width / 2, 0, BeforeWall), Angles.Turn(0, side < 0 ? 0 : 180, 0))
            .AddChild("Leaf").With(new View(Leaf));
    }
}
