using Content.Sounds;

namespace Content.Places;

/// <summary>Two leaves that swing away from whoever comes, and fall shut behind the last one. They stop nobody.</summary>
internal static class SwingDoors
{
    private const float Open = 100, Reach = 2.4f;

    /// <param name="doorway">They hang to its left and right.</param>
    /// <param name="leaf">Hinged at its own origin, and reaching along x.</param>
    /// <param name="width">From hinge to hinge.</param>
    /// <param name="sounds">What they creak with.</param>
    public static void Add(SceneObject doorway, Mesh leaf, float width, GameSounds sounds)
    {
        var doors = doorway.AddChild("Doors");
        var (front, back) = (doors.AddChild("Front"), doors.AddChild("Back"));
        front.LocalPosition = Vector3.UnitZ;
        back.LocalPosition = -Vector3.UnitZ;
        doors.Add(new Trigger { Shape = Shape.Box(width, 2, 2 * Reach) });
        doors.Add(new DoorsInteractable { InteractionEntityType = InteractionEntityType.All, Doors = [Hang(side: -1), Hang(side: 1)] });

        TwoSideRotateDoor Hang(int side)
        {
            var post = doors.AddChild("Post", new(side * width / 2, 0, 0), Angles.Turn(0, side < 0 ? 0 : 180, 0));
            var isHeard = side < 0; // once for both
            return post.Add(new TwoSideRotateDoor
            {
                Targets = [post.AddChild("Leaf").With(new View(leaf))],
                AnchorPoint1 = front,
                AnchorPoint2 = back,
                TargetRotation1 = new(0, -side * Open, 0),
                TargetRotation2 = new(0, side * Open, 0),
                OpenTime = 0.45f,
                CloseTime = 0.8f,
                OpenAudio = isHeard ? sounds.World("door-open", 0.5f) : null,
                CloseAudio = isHeard ? sounds.World("door-close", 0.5f) : null,
            });
        }
    }
}
