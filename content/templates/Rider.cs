/*
 * Puts the rider together from a figure, a stack, hands, tool and senses. The figure is built
 * first, because its animator yields the bones that the tool hangs on. The stack comes before the
 * sounds and the inertia that refer to it, and Player gathers most of the parts near the end. What
 * takes the Player itself, such as the dust trail, can only follow after that.
 */
using Content.Art;
using Content.Art.Effects;
using Content.Sounds;

namespace Content.Templates;

/// <summary>The rider: body, hands, stack, tool and everything that he notices.</summary>
public static class Rider
{
    /// <summary>Metres to what he notices, and then swings at.</summary>
    public const float Arm = 1.4f;

    /// <summary>
    /// Stack makes so many slots and Packed so many places, one for each slot, so both must go on
    /// using this number.
    /// </summary>
    private const int StackSlots = 10;
    private static readonly Vector3 Face = new(0, 1.4f, 0);
    /// <summary>
    /// Metres from one slot to the next. Both layouts count in whole or half slots and multiply by
    /// this.
    /// </summary>
    private static readonly Vector3 SlotSize = new(0.36f, 0.33f, 0.3f);

    public static Template Template(Kit kit, GameSounds sounds) => new("Rider", rider =>
    {
        var figure = kit.People.Rider().Build(rider);
        var animator = figure.Get<Animator>();
        var rightHand = animator.Bone("RightHand");
        var back = animator.Bone("Chest");

        rider.Add(new CharacterBody { Size = new(0.32f, 1.6f, 0.35f) });
        rider.Add(new PlayerMovementController { Data = new() { MoveSpeed = 4 }, WorkLayers = BreakableLayers.Item });
        rider.Add(new AnimationEventsHandler());
        rider.Add(new Whereabouts());
        rider.Add(new Intent());
        var moves = rider.Add(new CharacterAnimatorController());
        // Also adds the slots and the saddle load; what comes back is the holder that sounds and
        // inertia share.
        var stack = Stack(rider, kit);
        rider.Add(new HolderSounds { Holder = stack, Arrived = sounds.World("item-up"), Left = sounds.World("item-down") });
        var limbs = rider.Add(new PlayerIKController
        {
            Settings = [Hand(rider, Limb.RightHand), Hand(rider, Limb.LeftHand)],
            Inertia = rider.Add(new BodyInertia { Body = figure, Stack = stack }),
        });
        rider.Add(new CharacterItemHolderController { Hands = [new(Limb.RightHand, rightHand)] });
        var player = rider.Add(new Player
        {
            Animator = moves,
            IkController = limbs,
            Interactor = Touchable.Add(rider, InteractionEntityType.Player, height: 1.6f),
            IncomeLayout = IncomeLabels.Over(rider),
            LevelUpEffect = kit.Effects["confetti"],
            CameraTarget = rider.AddChild("CameraTarget", new(0, 0.9f, 0)),
            FootstepController = rider.Add(new CharacterFootstepController { Footsteps = FootstepSet.OfRider(rider, kit, sounds) }),
            SmokeTrail = rider.AddChild("Trail"),
            BreakableController = rider.Add(new BreakableController
            {
                HandSocket = rightHand,
                SwingSound = sounds.World("swing"),
                ItemHolderWithTool = Belt(back).Add(new CharacterItemHolderWithTool()),
                BreakableItemDetector = Detector(rider),
            }),
        });
        rider.Add(new LooksRound(animator, player));
        // The emitter is an argument, so it is on the trail before DustTrail is made and added.
        // SmokeTrail was set in the initializer above and cannot be null here.
        player.SmokeTrail!.Add(new DustTrail(player, player.SmokeTrail.Add(new ParticleEmitter(EffectArt.LookOf("run_trail")))));
        rider.Add(new Silhouette { Figure = rider, Parts = [new(0, 0.8f, 0), Face], Faces = [Face], IsUpright = true });
    });

    /// <summary>Two wide and two deep, and the last two away from him, so that his face is seen over a full load.</summary>
    private static ItemHolder Stack(SceneObject rider, Kit kit)
    {
        var stack = rider.AddChild("Stack", new(0, 0.72f, 0.42f));
        for (var i = 0; i < StackSlots; i++)
        {
            // Half a slot to either side of the middle: -0.5 for even numbers, 0.5 for odd ones.
            var column = i % 2 - 0.5f;
            var layer = i / 4;
            // Row 1 is the farther one. Slot 5 gets column 0.5, layer 1, row 0, which is (0.18,
            // 0.33, 0) in metres. Slots 8 and 9 are in layer 2, where the usual count would give
            // row 0, so they are set to row 1.
            var row = layer < 2 ? i / 2 % 2 : 1;
            stack.AddChild("Slot", new Vector3(column, layer, row) * SlotSize).Add(new ItemSlot());
        }
        var load = stack.Add(new ItemHolder());
        // Half a slot back is -0.15, midway between the two packed rows at 0 and -0.3. It is off
        // until something turns it on.
        var basket = stack.AddChild("Basket", new(0, 0, -SlotSize.Z / 2)).Off().With(new View(kit.Pieces["saddle_basket"]));
        stack.Add(new SaddleLoad { BehindSaddle = new(0, -0.14f, -0.42f), SizeBehindSaddle = 0.68f, Packed = Packed(), Basket = basket });
        return load;
    }

    /// <summary>Three wide and two deep, the first in the middle.</summary>
    private static Vector3[] Packed()
    {
        const int Columns = 3, Rows = 2;
        var packed = new Vector3[StackSlots];
        for (var i = 0; i < StackSlots; i++)
        {
            // Gives 0, 1, -1 and then again from 0, so each row begins in the middle.
            var column = (i + 1) % Columns - 1;
            // Six places fill a layer, and rows go backwards, unlike those in the stack. Place 4
            // is (0.36, 0, -0.3), and place 9, the last, is (0, 0.33, -0.3), so the upper layer
            // holds only four.
            packed[i] = new Vector3(column, i / (Columns * Rows), -(i / Columns % Rows)) * SlotSize;
        }
        return packed;
    }

    /// <summary>
    /// Both hands start from the same point, straight above the stack's origin by 0.14 metres.
    /// </summary>
    private static IKSettings Hand(SceneObject rider, Limb hand) => new(hand, rider.AddChild($"{hand}", new(0, 0.86f, 0.42f)));

    /// <summary>Across the back, with the blade at the shoulder.</summary>
    private static SceneObject Belt(SceneObject back) => back.AddChild("Belt", new(-0.06f, -0.05f, -0.2f), Angles.Turn(0, 90, -35));

    private static BreakableItemDetector Detector(SceneObject rider)
    {
        var eyes = rider.AddChild("Reach", new(0, 0.6f, 0));
        // Two radii are handed over: Arm, and the axe's own reach as RadiusOfBegun. The strategy
        // sits on the same object as the detector, 0.6 metres up.
        return eyes.Add(new BreakableItemDetector { DetectionStrategy = eyes.Add(new DetectionCharacterMove { Radius = Arm, RadiusOfBegun = Axe.Reach }) });
    }
}
