using Content.Art;
using Content.Sounds;
using Content.Templates;

namespace Content.Horses;

/// <summary>
/// Every horse of the game is the same figure; they differ in what they can do. Three pivots lie one inside the other, since
/// each is moved by somebody else: the horse itself, one for its age, one that leans.
/// </summary>
public sealed class HorseTemplates(Template figure, GameSounds? sounds = null, Kit? kit = null)
{
    /// <summary>By this the camera is asked to look at the player's own.</summary>
    public const string Sight = "own horse";

    private const float SeatAboveBone = 0.11f;

    private static readonly Vector3 Rider = new(0, 1.8f, 0); // his breast

    private static readonly Vector3 RidersFace = Rider + 0.5f * Vector3.UnitY, Face = new(0, 1.66f, 0.85f);

    private static readonly Vector3[] Body = [new(0, 1.1f, 0.5f), new(0, 1.1f, -0.5f), new(0, 0.5f, 0.5f), new(0, 0.5f, -0.5f)]; // and its legs

    private static readonly HorseGrowingData Growing = new()
    {
        StageProperties = new Dictionary<GrownStage, StageProperties>
        {
            [GrownStage.Child] = new(new(0.45f)),
            [GrownStage.Growing_0] = new(new(0.5f)),
            [GrownStage.Growing_1] = new(new(0.65f)),
            [GrownStage.Growing_2] = new(new(0.8f)),
            [GrownStage.Grown] = new(new(0.9f)),
            [GrownStage.Adult] = new(Vector3.One),
        },
        GrowingVFXTemplate = HorseEffects.Cheer,
    };

    /// <summary>The player's own.</summary>
    public Template Riding => new("Riding horse", one =>
    {
        var (animator, tilt) = AddFigure(one);
        var mount = AddSeat(one, animator);
        one.Add(new RidingHorseAnimatorController { Animator = animator });
        one.Add(new HorseGaze { Animator = animator, Seat = mount });
        if (sounds != null)
            one.Add(new HorseVoice
            {
                Animator = animator,
                Hoof = sounds.World("hoof-soil", 0.5f),
                HoofOnWood = sounds.World("hoof-stone", 0.5f),
                TakeOff = sounds.World("jump"),
                Landing = sounds.World("land"),
                Whinny = sounds.Carrying("whinny"),
                Snort = sounds.World("snort"),
            });
        AddLegs(one, animator, mount, tilt);
        Mud.Add(one, animator, kit, shinesFor: 60);
        one.Add(new Trigger { Shape = Shape.Cylinder(2.6f, 2) });
        one.Add(new RidingHorseStateMachineInstaller());
        one.Add(new RidingHorseActor());
        Touchable.Add(one, InteractionEntityType.RidingHorse, radius: 0.5f, height: 2);
        AddMountArea(one);
        one.Add(new LeavesPicture());
        one.Add(new CameraFocusOnRequestListener { Key = Sight });
        one.Add(new Silhouette { Figure = tilt, Parts = [Rider, RidersFace, Face, .. Body], Faces = [RidersFace, Face] });
    });

    /// <summary>For horses that stand somewhere in the world.</summary>
    public Template Standing => new("Standing horse", one =>
    {
        one.Add(new HorseGaze { Animator = AddFigure(one).Animator });
        one.Add(new Bulk());
        one.Add(new BreedingHorse());
    });

    /// <summary>For those that go about there on their own.</summary>
    public Template Loose => field ??= new("Loose horse", one =>
    {
        var (animator, tilt) = AddFigure(one);
        one.Add(SilhouetteOf(tilt));
        one.Add(new HorseGaze { Animator = animator });
        one.Add(new RidingHorseAnimatorController { Animator = animator });
        one.Add(new Walker { Acceleration = 7, Radius = 0.55f, Enabled = false });
        one.Add(new NavMeshNavigator { StoppingDistance = 0.3f, RotationSpeed = 300 });
        one.Add(new Bulk());
        one.Add(new LooseHorse());
    });

    /// <summary>For screens: alone before nothing, seen from the front quarter, with room for horns and wings.</summary>
    public Template Preview => PreviewTurned(205);

    /// <summary>For screens, turned as they wish: at 180 it looks straight out of the picture, below that to the right.</summary>
    public Template PreviewTurned(float yaw) => new("Preview horse", one =>
    {
        var horse = one.AddChild("Horse");
        horse.Yaw = yaw;
        AddFigure(horse);
        var eye = one.AddChild("Eye");
        eye.LookFrom(new(0, 1.9f, -6.4f), at: new(0, 1.14f, 0));
        one.Add(new PreviewHorse
        {
            Horse = horse,
            HorseVisualController = horse.Get<HorseVisualController>(),
            RenderCamera = eye.Add(new PictureCamera(720, 840) { FieldOfView = 27, Subject = horse, DrawsEveryFrame = true }),
        });
    });

    /// <summary>For portraits: head and shoulders from the front quarter. It keeps still, so that no picture catches it blinking.</summary>
    public Template Portrait => new("Portrait horse", one =>
    {
        var horse = one.AddChild("Horse");
        horse.Yaw = 138;
        AddFigure(horse).Animator.IsResting = true;
        var eye = one.AddChild("Eye");
        eye.LookFrom(new(0.42f, 2.05f, -4.6f), at: new(0.44f, 1.68f, -0.5f));
        one.Add(new PreviewHorse
        {
            Horse = horse,
            HorseVisualController = horse.Get<HorseVisualController>(),
            RenderCamera = eye.Add(new PictureCamera(Sprite.IconSize, Sprite.IconSize) { FieldOfView = 17.5f, Subject = horse }),
        });
    });

    /// <summary>The figure with everything that any horse can wear. Gives its animator and the pivot that leans.</summary>
    public (Animator Animator, SceneObject Tilt) AddFigure(SceneObject one)
    {
        var growth = one.AddChild("Growth");
        var tilt = growth.AddChild("Tilt");
        var body = figure.Build(tilt);
        var animator = body.Get<Animator>();
        one.Add(new HorseVisualController
        {
            Root = animator,
            Body = View("Body"),
            Hair = View("Hair"),
            Saddle = View("Saddle"),
            GrowingController = one.Add(new HorseGrowingController { GrowingData = Growing, TargetGFX = growth }),
            DirtyVFX = AddEffect(growth, HorseEffects.Dirt, 1.2f),
            DirtyTrailVFX = AddEffect(growth, HorseEffects.DirtTrail, 0.1f),
        });
        return (animator, tilt);

        FigureView View(string name) => body.Child(name)!.Get<FigureView>();
    }

    /// <summary>For one whom nobody rides.</summary>
    public static Silhouette SilhouetteOf(SceneObject tilt) => new() { Figure = tilt, Parts = [Face, .. Body], Faces = [Face] };

    /// <summary>It walks by itself, or is steered by its rider.</summary>
    private static void AddLegs(SceneObject one, Animator animator, MountController mount, SceneObject tilt)
    {
        one.Add(new Walker { Speed = 5, Acceleration = 7, Radius = 0.55f });
        one.Add(new NavMeshNavigator { StoppingDistance = 0.3f, RotationSpeed = 300 });
        var body = one.Add(new VelocityBody { Size = new(0.32f, 2.2f, 0.35f), Flanks = 0.6f, Nose = 1.3f, Rump = 1, IsHeld = true });
        one.Add(new Bulk());
        one.Add(new RestingPlaces { Body = body });
        one.Add(new RideWish());
        var riding = one.Add(new RidingMoveController
        {
            Body = body,
            MountController = mount,
            Hooves = AddHooves(one),
            TiltTarget = tilt,
            ForwardPointTransform = one.AddChild("Camera carrier").Add(new CameraCarrier()).Object.AddChild("Ahead"),
            Haste = new((62, 1), (86, 1.16f), (120, 1.25f)), // the first horse runs as it always has, also after a few meals
            StartMoveAcceleration = 14,
            EndMoveAcceleration = 12,
            RotateSpeedMultiplayerCurve = new((0, 12), (0.5f, 3.5f), (1, 2.2f)),
            BendSpeed = new((0, 900), (0.3f, 600), (0.6f, 300), (1, 210)),
            SpeedLostInTurns = 0.8f,
            DefaultCameraFOV = 40,
            CameraFOV = 36,
            CameraTilt = 14,
            JumpDistance = 6.4f,
            JumpDuration = 0.95f,
            CameraLookaheadTime = 2.4f,
            MaxForwardTilt = 3,
            MaxSideTilt = 14,
        });
        var dust = AddEffect(one, HorseEffects.Dust, 0.1f);
        one.Add(new GallopFeel { Riding = riding, Animator = animator, Dust = dust, Splash = AddEffect(one, HorseEffects.Splash, 0.4f), CameraFOV = 41 });
        one.Add(new LeapFeel { Riding = riding, Animator = animator, Dust = dust, Trail = AddEffect(one, HorseEffects.LeapTrail, 0.7f) });
    }

    /// <summary>From its nose to its hind legs: with its tail alone it has passed by. So broad that it reaches what the rider hides with his hat.</summary>
    private static Trigger AddHooves(SceneObject one)
    {
        const float Nose = 1.25f, HindLegs = 0.6f, Breadth = 1.2f, Height = 2; // metres
        return one.AddChild("Hooves").Add(new Trigger
        {
            Shape = Shape.Box(new(Breadth, Height, Nose + HindLegs), new(0, Height / 2, (Nose - HindLegs) / 2)),
            Layer = InteractionLayers.Hooves,
            Mask = InteractionLayers.Hooves,
        });
    }

    private static void AddMountArea(SceneObject one)
    {
        var around = one.AddChild("Mount area");
        around.Active = false;
        around.Add(new Trigger { Shape = Shape.Cylinder(1.6f, 2) }); // also for who hides the ring's edge with his body
        around.Add(new GroundMark { Sign = GroundSign.Around, Size = new(2.5f) });
        around.Add(new InteractableArea { InteractionType = InteractionType.InteractWhenStopped, InteractionEntityType = InteractionEntityType.Player });
    }

    private static ParticleEmitter AddEffect(SceneObject one, Template template, float height)
    {
        var effect = template.Build(one);
        effect.LocalPosition = new(0, height, 0);
        return effect.Get<ParticleEmitter>();
    }

    /// <summary>A saddle to sit in, with reins to hold and stirrups to stand in. Riders get on from the left.</summary>
    public static MountController AddSeat(SceneObject one, Animator animator)
    {
        var saddle = animator.Bone("SocketSaddle");
        var mountPoint = one.AddChild("Mount point", new(-0.72f, 0, -0.04f)).With(new Landmark(() => [one]));
        mountPoint.Add(new PointerClearance(1.2f));
        return one.Add(new MountController
        {
            MountPoint = mountPoint,
            RiderSpot = Spot("Seat", 0, 0),
            RightHandEffector = Spot("Right rein", 0.12f, 0.16f, 0.34f),
            LeftHandEffector = Spot("Left rein", -0.12f, 0.16f, 0.34f),
            RightFootEffector = Spot("Right stirrup", 0.4f, -0.42f),
            LeftFootEffector = Spot("Left stirrup", -0.4f, -0.42f),
        });

        SceneObject Spot(string name, float right, float up, float ahead = 0) => saddle.AddChild(name, new(right, SeatAboveBone + up, ahead));
    }
}
