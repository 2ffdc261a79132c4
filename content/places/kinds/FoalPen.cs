/*
 * Assembles the pen where two parent horses have a foal, and hands its parts to BreedingSpot,
 * which holds the state machine's places, effects and areas. Build first makes the presence
 * trigger, the panels and the show around a birth, then the player's area with its rules on who is
 * meant and how long he hesitates, and at last the spot that refers to them all. Those rules are
 * closures that read the live state of the foal's reach, so they change their answer when it is
 * enabled or disabled.
 */
using Content.Art.Effects;
using Content.Horses;
using Content.Interface;
using Content.Scenes;
using Content.Sounds;

namespace Content.Places;

/// <summary>Where foals are born: the parents stand at the sides of the straw bed and look at its middle, the rider at the gate.</summary>
internal static class FoalPen
{
    private const float Bed = 0.2f, Presence = 4, Fence = 3.1f;
    private const float ReadNearBy = 0.5f, StagesDown = 0.09f; // of the usual size, and of the picture

    /// <summary>
    /// Cradle and flank share the height of the bed, so parents and foal stand on the straw; the
    /// point beside the foal is on the ground.
    /// </summary>
    private static readonly Vector3 Cradle = new(0, Bed, 0.55f), Flank = new(1.55f, Bed, -0.55f), BesideFoal = new(-2.1f, 0, 1.1f);
    private static readonly Vector3 BesidePen = new(-4, 0, 0); // no panel is over the family then, and he still reaches the foal
    private static readonly Vector3 OverHeads = new(0, 2.45f, -0.5f); // or the hearts would hide the parents' eyes

    /// <summary>Round the cradle, and always back into it.</summary>
    private static readonly Vector3[] Playground = [new(-0.4f, 0, -0.9f), new(0.6f, 0, -0.5f), default];

    /// <summary>The fence keeps nobody from it who leans over, from whichever side.</summary>
    private static readonly Shape FoalReach = Shape.Cylinder(Fence + 1.1f, 2, Vector3.UnitY - BesideFoal);

    public static void Build(Site site)
    {
        var pen = site.Object;
        var effects = site.Scene.Kit.Effects;
        var sounds = site.Scene.Sounds;
        var templates = site.Scene.Container.Get<HorseTemplates>();
        // An object of its own for noticing the player, apart from the area in which he acts; its
        // trigger gets an interactable area further down.
        var presence = pen.AddChild("Presence", site.Behind);
        presence.Add(new Trigger { Shape = Shape.Box(Presence, 2, Presence) });
        var hearts = Point(pen, "Hearts", OverHeads).Add(new ParticleEmitter(HorseEffects.Love));
        pen.Add(new BreedingSpotStateMachineInstaller());
        pen.Add(new BreedingSpotMissions());
        var canvas = Floating.Over(Point(pen, "Panels", new(0, 0, -0.6f)), "Canvas", 2.65f, isInFront: true);
        // Hangs 1.05 higher than the panels and on a point of its own, though both points lie at
        // the same place.
        var stages = Floating.Over(Point(pen, "Growth", new(0, 0, -0.6f)), "Canvas", 3.7f, isInFront: true, ReadNearBy);
        stages.Add(new Caption(StagesDown) { HangsOtherwise = true });
        pen.Add(PenPanels.Make(canvas, stages, Point(pen, "Skip", new(-2.4f, 0.6f, 3.4f))));
        var show = pen.Add(new FoalShow
        {
            Birth = Point(pen, "Birth", CloseUps.FoalPen).Add(CloseUps.Birth.Of(pen)),
            Hello = Point(pen, "Hello", CloseUps.FoalPen).Add(CloseUps.FirstHello.Of(pen)),
            CameraAtBirth = CloseUps.Birth.Eye,
            CameraAtHello = CloseUps.FirstHello.Eye,
            Friend = pen.Add(new FoalFriend(Point(pen, "Beside", BesidePen))),
            Playground = Playground,
            Poof = effects["poof"],
            Newborn = Newborn(effects),
            Festival = Festival(effects),
        });
        pen.Add(new SkipSign(show));
        var area = Area.Add(pen, site.Behind, InteractionEntityType.Player, GroundSign.Stand, site.Name, emblem: Icon.Breed.Sprite);
        // On the same object as the area, but a separate trigger: whether it is enabled is what
        // both rules below ask. Its shape is shifted back by BesideFoal, so it is centred on the
        // pen only while that object stands at BesideFoal.
        var reach = area.Object.Add(Area.Ground(FoalReach));
        // With the reach enabled everybody is meant. Otherwise all three must hold: he is carried,
        // the area is his goal, and he is nearer to the pen than Fence. A rider with that goal
        // counts at 3 metres, but not at 3.2, and somebody on foot does not count at all.
        area.IsMeantBy = one => reach.Enabled || one.IsCarried && area.IsGoal() && Vector3.Distance(one.Ground, pen.Position) < Fence;
        // The usual hesitation has to be taken out before it is replaced two steps below, which
        // falls back on it. The time is a local that the next two closures share.
        var (stay, changedAt) = (area.ForWhoStays().Hesitation!, 0d);
        area.OnAreaHide += () => changedAt = pen.World.Clock.Time; // who is there when a foal is born looks at it until he would like to step closer
        // Endless hesitation means that nothing starts. It lasts while the reach is enabled, he is
        // not near the foal and has not stepped since the area was last hidden; one step, or
        // standing near, brings back the usual one. The cast relies on the area admitting players
        // only.
        area.Hesitation = one => reach.Enabled && !IsWithFoal(one) && !((Player)one).Intent.HasSteppedSince(changedAt) ? float.PositiveInfinity : stay(one);
        // The parents mirror each other: X is 1.55 and -1.55, and the yaw -52 and 52, so both are
        // turned to the middle. The bed's trigger hangs on the area's object, and subtracting
        // site.Behind brings it back round the pen.
        pen.Add(new BreedingSpot
        {
            SpotData = new(site.Name, Foals.GrowRule),
            HorseTemplate = templates.Standing,
            HorseFirstHolder = Point(pen, "First parent", Flank, yaw: -52),
            HorseSecondHolder = Point(pen, "Second parent", Flank with { X = -Flank.X }, yaw: 52),
            HorseChildHolder = Point(pen, "Foal", Cradle, yaw: 6),
            BesideFoal = BesideFoal,
            WayHome = pen.Add(new HorsesWayHome
            {
                HorseTemplate = templates.Loose,
                Door = Point(pen, "Way home", site.Scene.Scenery.Mark(site.Name, MarkKind.Spot).FromPlace),
            }),
            HorseLovingVFX = hearts,
            HorseLovingSFX = sounds.World("heart"),
            HorseGrowSFX = sounds.World("grow"),
            InteractableArea = area,
            FoalReach = reach,
            Bed = area.Object.Add(new Trigger { Shape = Shape.Cylinder(Fence, 2, Vector3.UnitY - site.Behind), Layer = InteractionLayers.Hooves }),
            InteractableAreaTrigger = presence.Add(new InteractableArea
            {
                UniqueID = $"{site.Name}_presence",
                InteractionType = InteractionType.InteractWhenTriggered,
                InteractionEntityType = InteractionEntityType.Player,
            }),
        });

        // Measured from a point one metre behind the cradle, and turned into world space at each
        // call, since the player's ground position is in world space.
        bool IsWithFoal(IInteractionEntity one) => Vector3.Distance(one.Interactor.Ground, pen.ToWorld(Cradle - Vector3.UnitZ)) < Fence;
    }

    private static Template Newborn(EffectArt effects) => new("foal_birth", one =>
    {
        HorseEffects.Cheer.Build(one.With(new Heard("whinny-foal") { Carries = true }));
        effects["burst_straw"].Build(one);
    });

    /// <summary>
    /// Stars go up in the middle, and confetti at equal distances to the left and right of it.
    /// </summary>
    private static Template Festival(EffectArt effects) => new("foal_festival", one =>
    {
        one.Add(new Heard("gift") { Carries = true });
        effects["stars"].Build(one).LocalPosition = Vector3.UnitY * 1.6f;
        foreach (var side in (float[])[-1.4f, 1.4f]) effects["confetti"].Build(one).LocalPosition = new(side, 0.6f, 0);
    });

    /// <summary>
    /// A child of the pen, so position and yaw are relative to it and turn with it.
    /// </summary>
    private static SceneObject Point(SceneObject pen, string name, Vector3 at, float yaw = 0) => pen.AddChild(name, at, Angles.Turn(0, yaw, 0));
}
