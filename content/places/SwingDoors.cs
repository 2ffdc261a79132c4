using Content.Sounds;

namespace Content.Places;

/// <summary>Two leaves that swing away from whoever comes, and fall shut behind the last one. They stop nobody.</summary>
internal sealed record SwingDoors(GameSounds Sounds)
{
    private const float Open = 100;

    /// <summary>Hinged at its own origin, and reaching along x.</summary>
    public required Mesh Leaf { get; init; }

    /// <summary>From hinge to hinge.</summary>
    public required float Width { get; init; }

    /// <summary>How far ahead of somebody they open. Whoever comes on horseback is there sooner.</summary>
    public float Reach { get; init; } = 2.4f;

    public InteractionEntityType For { get; init; } = InteractionEntityType.All;

    /// <summary>They invite, until the first one has gone through.</summary>
    public bool AreOpenAtFirst { get; init; }

    /// <param name="doorway">They hang to its left and right.</param>
    public void Hang(SceneObject doorway)
    {
        var doors = doorway.AddChild("Doors");
        var (front, back) = (doors.AddChild("Front", Vector3.UnitZ), doors.AddChild("Back", -Vector3.UnitZ));
        doors.Add(new Trigger { Shape = Shape.Box(Width, 2, 2 * Reach) });
        doors.Add(new DoorsInteractable { InteractionEntityType = For, Doors = [HangLeaf(side: -1), HangLeaf(side: 1)] });

        TwoSideRotateDoor HangLeaf(int side)
        {
            var post = doors.AddChild("Post", new(side * Width / 2, 0, 0), Angles.Turn(0, side < 0 ? 0 : 180, 0));
            var isHeard = side < 0; // once for both
            return post.Add(new TwoSideRotateDoor
            {
                Targets = [post.AddChild("Leaf").With(new View(Leaf))],
                AnchorPoint1 = front,
                AnchorPoint2 = back,
                TargetRotation1 = new(0, -side * Open, 0),
                TargetRotation2 = new(0, side * Open, 0),
                OpenTime = 0.45f,
                CloseTime = 0.8f,
                OpenAudio = isHeard ? Sounds.World("door-open", 0.5f) : null,
                CloseAudio = isHeard ? Sounds.World("door-close", 0.5f) : null,
                IsOpenAtFirst = AreOpenAtFirst,
            });
        }
    }
}
