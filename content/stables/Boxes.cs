/*
 * Assembles the boxes of one named group under the given root: a container for the horses, a
 * numbered place for each spot marked in the plan, and door leaves on hinges. FreePair, PaidPair
 * and Clovers all begin with Group, then hang leaves under a child called Doors; the latter two
 * also pass them to Lock. Two builders matter here: the one Group makes, which the door animation
 * is given, and the one of the walls, which Lock looks up by its key. The walls' builder must
 * therefore be in the scene before a locked group is made.
 */
using Content.Art.Pieces;
using Content.Horses;
using Content.Interface;
using Content.Places;
using Content.Scenes;
using Content.Tables;

namespace Content.Stables;

/// <summary>Puts up what lives in a group of boxes: places for horses, name plates and doors. Walls and straw are in the plan of the scene.</summary>
internal sealed class Boxes(SceneInMaking scene, SceneObject root)
{
    /// <summary>
    /// A leaf reaches from its hinge towards the middle, so with hinges at Leaf + 0.1 on both sides
    /// a closed pair leaves a gap of 0.2.
    /// </summary>
    private const float BehindWall = 0.72f, AreaSize = 1.5f, Hinge = StableBoxes.Leaf + 0.1f, CloversHinge = -0.71f;
    private const float OverHead = 2.1f; // or the arrow hides the horse's face

    private readonly Template _horse = scene.Container.Get<HorseTemplates>().Standing;

    public StableHorseCollectionContainer FreePair(string name)
    {
        var group = Group(name);
        var doors = group.Object.AddChild("Doors");
        PairOfLeaves(doors);
        return group;
    }

    public StableHorseCollectionContainer PaidPair(string name)
    {
        var group = Group(name);
        var doors = group.Object.AddChild("Doors");
        var (left, right) = PairOfLeaves(doors);
        Lock(group, doors, left, right, lockX: 0, doorX: 0);
        return group;
    }

    public StableHorseCollectionContainer Clovers(string name)
    {
        var group = Group(name);
        var doors = group.Object.AddChild("Doors");
        var leaf = Leaf(doors, "clover_door", CloversHinge, isHingedLeft: true);
        // The single leaf covers x from -0.71 - Leaf to -0.71: the lock hangs at its free edge,
        // while doorX is its middle.
        Lock(group, doors, leaf, null, lockX: CloversHinge - StableBoxes.Leaf, doorX: CloversHinge - StableBoxes.Leaf / 2);
        return group;
    }

    /// <summary>Its own builder stands for boxes that are open to horses. The walls have another one, which the price builds.</summary>
    private StableHorseCollectionContainer Group(string name)
    {
        var one = scene.At(name, root);
        var builder = scene.Places.Root.Parent!.AddChild($"{name} unlocked").Add(new PlaceBuilder
        {
            UniqueID = RecordKeys.Unlocked(scene.Level, name),
            Upgrades = [new() { Level = 1 }],
        });
        // The order of the marks gives the boxes their numbers, counted from 1; a group without
        // spots gets no places.
        var visits = scene.Scenery.Marks.Where(mark => mark.Place.Name == name && mark.Kind == MarkKind.Spot);
        return one.Add(new StableHorseCollectionContainer { PlaceBuilder = builder, StablePlaces = [.. visits.Select((mark, i) => Place(one, mark, i + 1))] });
    }

    /// <summary>The horse stands behind the spot at which it is visited.</summary>
    private StablePlace Place(SceneObject group, Mark visit, int number)
    {
        var ahead = group.ToLocal(visit.Position);
        // Only the sideways position comes from the mark; the depth is the same for the whole row.
        var one = group.AddChild($"{group.Name}_box_{number}", new(ahead.X, 0, StableBoxes.Front - BehindWall));
        one.Add(new Obstacle { Shape = Shape.Box(1, 1.7f, 2) });
        // Horses on opposite sides of the group's middle turn 14 degrees in opposite directions;
        // at exactly 0 there is no turn.
        var stand = one.AddChild("Stand", new(0, 0.06f, 0), Angles.Turn(0, -MathF.Sign(ahead.X) * 14, 0));
        stand.Add(new HorseGreeting(scene.Kit.Effects) { Near = 2.8f });
        // The box is neither turned nor scaled against its group, so subtracting its position puts
        // the area back on the mark.
        var place = one.Add(new StablePlace
        {
            InteractableArea = Area.Add(
                one, ahead - one.LocalPosition, InteractionEntityType.Player, GroundSign.Stand, visit.Place.Name, AreaSize, Icon.Pet.Sprite).ForWhoStays(),
            HorseActorTemplate = _horse,
            SpawnPoint = stand,
        });
        place.InteractableArea.Object.Add(new PointerClearance(OverHead));
        // Only the stand grows, so the obstacle, the area and the name plate keep their size.
        place.OnHorseCame += () => stand.ScaleTo(1, 0.4f).From(new Vector3(0.6f)).With(Ease.OutBack);
        // The box lies BehindWall behind the front, so this depth comes out 0.3 before it.
        NamePlate.Hang(place, new(0, 0.56f, BehindWall + 0.3f));
        return place;
    }

    private (SceneObject Left, SceneObject Right) PairOfLeaves(SceneObject doors) =>
        (Leaf(doors, "box_door", Hinge, isHingedLeft: true), Leaf(doors, "box_door", -Hinge, isHingedLeft: false));

    /// <summary>Gives the hinge. Left is the player's.</summary>
    private SceneObject Leaf(SceneObject doors, string piece, float x, bool isHingedLeft)
    {
        // The leaf hangs below an object at its edge, so that turning this object swings the whole
        // leaf.
        var hinge = doors.AddChild("Hinge", new(x, 0, StableBoxes.Front));
        scene.Kit.Pieces.Template(piece).Build(hinge).LocalRotation = Angles.Turn(0, isHingedLeft ? 180 : 0, 0);
        // Reckoned in the coordinates of the doors, as the obstacle belongs to them and does not
        // swing with the hinge.
        var middle = hinge.LocalPosition + new Vector3((isHingedLeft ? -1 : 1) * StableBoxes.Leaf / 2, 0.8f, 0);
        doors.Add(new Obstacle { Shape = Shape.Box(new(StableBoxes.Leaf, 1.6f, 0.2f), middle) }); // open or not, a box is its horse's alone
        return hinge;
    }

    private void Lock(StableHorseCollectionContainer group, SceneObject doors, SceneObject left, SceneObject? right, float lockX, float doorX)
    {
        // Throws if no builder has this key, so the group's name must match that of its walls.
        var walls = scene.Root.All<PlaceBuilder>().First(builder => builder.UniqueID == RecordKeys.Builder(scene.Level, group.Object.Name));
        var opening = doors.AddChild("Opening", new(lockX, 0.85f, StableBoxes.Front + 0.25f)).Off();
        var padlock = opening.AddChild("Lock");
        // The scale is put on the built piece and not on its holder, or the key below the holder
        // would grow and shift as well.
        scene.Kit.Pieces.Template("padlock").Build(padlock).LocalScale = new(1.5f);
        var key = padlock.AddChild("Key", new(0.3f, 1.5f, 0.9f));
        var bit = scene.Kit.Pieces.Template("key").Build(key);
        bit.LocalRotation = Angles.Turn(110, 0, 0);
        bit.LocalScale = new(1.2f);
        opening.Add(new OpenDoorAnimate
        {
            Settings = new()
            {
                KeyTargetLocalPos = new(0, -0.03f, 0),
                KeyRotateAxis = Vector3.UnitZ,
                KeyMoveDuration = 0.25f,
                KeyRotateDuration = 0.45f,
                LockDisappearDuration = 0.2f,
                DoorShakeDuration = 0.25f,
                KeyRotateEase = Ease.InOutSine,
                DoorOpenAngle = 80,
                DoorOpenDuration = 0.35f,
                AppearVFX = StableEffects.KeyComes,
                DisappearVFX = StableEffects.LockSprings,
                OpenVFX = StableEffects.DoorOpens,
            },
            Key = key,
            Lock = padlock,
            DoorLeft = left,
            DoorRight = right,
            DoorVfxPoint = opening,
            PlaceBuilder = group.PlaceBuilder,
        });
        doors.Add(new BuildStateChacker(walls));
        // Comes last, because it fetches the animation that was added to the opening above.
        group.Object.Add(new LockedBoxes(walls, group, doors, doorX, opening.Get<OpenDoorAnimate>()));
    }
}
