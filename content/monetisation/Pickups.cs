/*
 * Describes the two finds by the road, a case of money and a lent axe, and when they turn up.
 * `Spawners` pairs each template with its times. Both templates are put together from the same
 * helpers: `Hover` gives the moving look with glow, sparks and sound, `Ring` the area in which the
 * player has to stay, and `Sign` the plate with the gain and the time left.
 */
using Content.Art;
using Content.Art.Effects;
using Content.Interface;
using Content.Scenes;
using Content.Sounds;
using Content.Tables;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Monetisation;

/// <summary>What glitters by the road now and then. The case grows with every price: more often, it would replace the game.</summary>
internal sealed class Pickups(Kit kit, GameResourcesConfig currencies, GameSounds sounds)
{
    private const int Minute = 60;
    private const float Reach = 2.4f, Sway = 70;

    private static readonly ParticleLook Sparks = EffectArt.LookOf("sparkle") with { Rate = 12, Size = new(0.22f, 0.42f), Spread = new(1.8f, 1.2f, 1.4f) };

    /// <summary>
    /// In seconds: the case starts after 300 with a cooldown of 1200, the tool after 240 with one
    /// of 900. Each read makes new spawners and new templates, as nothing here is kept.
    /// </summary>
    public RvTimerPlacementSpawner[] Spawners =>
    [
        new() { RvPlacementPrefab = Case, StartAfterTime = 5 * Minute, SpawnCooldown = 20 * Minute },
        new RvBetterToolSpawner { RvPlacementPrefab = Tool, StartAfterTime = 4 * Minute, SpawnCooldown = 15 * Minute },
    ];

    private Template Case => new("lost_case", one =>
    {
        // Made ahead of the rest because two need the same label: the sign shows it, and
        // `RvMoneyCase` gets its text.
        var amount = Label("", Lead).Named("case amount");
        kit.Pieces.Template("money_case").Build(Hover(one, 0.35f)).LocalScale = new(1.25f);
        one.Add(new RvMoneyCase
        {
            WindowType = RvOfferWindowType.Case,
            LifeTime = Minute,
            InteractableArea = Ring(one),
            TimerUI = Sign(one, Icon.Coin, amount),
            CurrencyData = currencies.GetResourceData(CurrencyType.Money)!,
            MoneyAmountText = amount.Get<Text>(),
            EmissionDelay = 0.06f,
        });
    });

    private Template Tool => new("sparkling_axe", one =>
    {
        var axe = kit.Pieces.Template(SparklingTool.Piece).Build(Hover(one, 0.7f));
        axe.LocalScale = new(2.7f);
        // The order of the two turns matters; swapped, the axe would lean another way.
        axe.LocalRotation = Angles.Turn(30, 0, 0) * Angles.Turn(25, 90, 0);
        one.Add(new RvBetterTool
        {
            WindowType = RvOfferWindowType.BetterTool,
            LifeTime = Minute,
            InteractableArea = Ring(one),
            TimerUI = Sign(one, Icon.Flame, Label(SparklingTool.Factor, Lead)),
            DamageMultiplier = SparklingTool.Bonus,
            DurationMultiplier = SparklingTool.Minutes * Minute,
            RvWeaponInfo = new() { Mesh = kit.Pieces[SparklingTool.Piece], Sprite = SparklingTool.Icon },
        });
    });

    private static InteractableArea Ring(SceneObject one)
    {
        var area = Area.Add(one, default, InteractionEntityType.Player, GroundSign.Around, size: Reach).ForWhoStays();
        // `LeavesCloseUps` sits beside the `GroundMark` and so fades it instead of scaling it. The
        // colour has to be set on the mark itself.
        area.Graphics!.With(new LeavesCloseUps()).Get<GroundMark>().Color = Palette.Gold.ToColor();
        return area;
    }

    /// <summary>What it brings, and how long it stays.</summary>
    private static TimerWithUI Sign(SceneObject one, Icon icon, SceneObject what)
    {
        var time = Label("", Small);
        var plate = Row(Tight, Picture(icon.Sprite, 64), Column(0, what, time).Aligned(0)).Pad(Near, Hair, Gap, Tight);
        Floating.Over(one, "Sign", 2.9f).Holding(plate.OnPlate());
        return one.Add(new TimerWithUI { TimerText = time.Get<Text>() });
    }

    /// <summary>Sways and bobs among sparks.</summary>
    private SceneObject Hover(SceneObject one, float height)
    {
        // Three levels keep the movers apart: `LeavesCloseUps` scales this one, the animations
        // move and turn the pivot below, and the templates scale the piece that they build under
        // the pivot. On one object they would overwrite each other.
        var seen = one.AddChild("Seen").With(new LeavesCloseUps());
        kit.Effects["glow"].Build(seen);
        one.Add(sounds.Murmur("find", 0.5f)); // heard before it is seen
        seen.AddChild("Sparks").With(new ParticleEmitter(Sparks)).LocalPosition = new(0, 1, 0);
        var pivot = seen.AddChild("Look");
        pivot.LocalPosition = new(0, height, 0);
        // Starts half a sway back, so that the turn of 70 and its way back run from -35 to 35 and
        // the front stays in the middle.
        pivot.Yaw = -Sway / 2;
        return pivot.With(
            new LoopMoveAnimation { Offset = new(0, 0.18f, 0) },
            new LoopRotateTween { Rotation = new(0, Sway, 0), Duration = 1.5f, Ease = Ease.InOutSine, LoopType = LoopType.Yoyo });
    }
}
