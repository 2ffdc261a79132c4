/*
 * Builds the longest chain of steps: a repair if needed, dismounting, soap from the shelf, lather,
 * scrubbing by a worker, water from the trough, rinsing, and a shake while the rider mounts. The
 * table Foam sets bone, offset and size of each clump; AddFoam makes the clumps in that order,
 * Lather grows them and Rinse melts them. Treat gets a shorter sequence, Bath, with clumps of its
 * own but the same Lather, Rinse and Shake.
 */
using Content.Art.Effects;
using Content.Art.Horses;
using Content.Interface;
using Content.Scenes;
using Content.Tables;
using Content.Talkers;

namespace Content.Places;

/// <summary>A muddy horse is soaped, scrubbed and rinsed, shakes itself and leaves shining. That takes soap, water and somebody with a brush.</summary>
internal static class WashingPlace
{
    private const float ScrubbingTime = 3, RinsingTime = 1.4f;
    private const float BesideTrough = 2.6f; // metres, as far as to the mark
    private const string Dry = "No water left! The pump in the yard fills this trough.";

    private static readonly Vector3 Soap = new(-2.35f, 0.92f, -1.05f), Trough = new(2.5f, 0, -1.5f);
    private static readonly Vector3 RidersSpot = new(-1.3f, 0, 0), Back = new(0, 1.4f, 0), Poll = new(0, 2.2f, 1.2f), Valve = new(1.5f, 1.2f, -0.9f);
    private static readonly Vector3 ShowerHead = new(0, 3.2f, 0.1f), Middle = new(0.1f, 1.55f, 0.2f);

    /// <summary>Where foam sits on a horse, and how much of it.</summary>
    private static readonly (Bone Bone, Vector3 Offset, float Size)[] Foam =
    [
        (Bone.Hips, new(0, 0.27f, -0.1f), 1.1f),
        (Bone.Spine, new(-0.3f, -0.02f, -0.08f), 0.8f),
        (Bone.Spine, new(0.3f, -0.02f, -0.08f), 0.8f),
        (Bone.Chest, new(-0.2f, 0.06f, 0.22f), 0.75f),
        (Bone.Neck1, new(0.03f, 0.27f, -0.02f), 0.95f),
        (Bone.Head, new(0, 0.25f, 0.06f), 0.6f),
        (Bone.Hips, new(0.27f, -0.05f, -0.12f), 0.7f),
        (Bone.Chest, new(0.2f, -0.08f, 0.26f), 0.7f),
    ];

    public static void Build(Site site)
    {
        var stall = new Stall(site);
        // Lather and Rinse must receive the same array, or the clumps that were grown would not be
        // those that melt.
        var foam = AddFoam(site, stall);
        var water = Basin.Add(site, Trough, yaw: 90, new() { Type = LiquidType.Water, Capacity = 100, StartLiters = 30, Infinity = true });
        // Made ahead of the chain because four others need this very step: the breakdown, the
        // closer look, the chain itself and Treat.
        var scrubbing = stall.Work(ScrubbingTime, Icon.Brush.Sprite, area => Scrubbing(site, stall, area));
        // Takes the scrubbing step, so it is built after it, yet it stands first in the chain: a
        // horse is held up here before its rider gets off.
        var repair = Breakdown.Add(site, stall, Valve, scrubbing);
        stall.Spot("Middle", Middle).Add(new NearerLook(scrubbing, repair));
        AddUpgrades(site);
        var rinsing = stall.Step(new GetLiquidInteractionBehavior
        {
            LiquidHolder = water,
            ProgressBar = WorkBar.Add(site.Object, Icon.Water.Sprite, Trough with { Y = 1.6f }),
        });
        // The remark asks WhyDry for its words, and null means there is nothing to say.
        site.Object.AddChild("Dry trough", Trough).Add(new Remark(BesideTrough, WhyDry) { IsTried = true });
        stall.Open(queue: 2, CoinSpots.Of(PlaceKind.WashingPlace),
            repair,
            stall.Dismount(RidersSpot, watching: Poll),
            stall.Use(Handover.Delivery(site, Soap)),
            Lather(stall, foam),
            scrubbing,
            rinsing,
            Rinse(site, stall, foam),
            stall.Together(Shake(stall), stall.InTurn(stall.Pause(0.4f), stall.Mount())));
        // Bath has neither a worker nor a trough, so the shared scrubbing step is passed along
        // separately. AddFoam runs again here, because clumps hanging on one horse cannot serve
        // another.
        stall.Treat(own => Bath(own, AddFoam(site, own), site), work: scrubbing);

        // Speaks up only while a horse waits for water and no helper stands at a pump; with a
        // helper there, the trough is already being seen to.
        string? WhyDry() => rinsing.IsWaiting && !IsBeingFilled(rinsing.World) ? Dry : null;
    }

    /// <summary>A helper pumps.</summary>
    private static bool IsBeingFilled(World world) =>
        world.Find<WaterPump>(static pump => pump.InteractableArea.Holds(InteractionEntityType.Assistant)) != null;

    /// <summary>Away from the shower a little cloud rains on the horse.</summary>
    private static InteractionBehaviorBase Bath(Stall own, SceneObject[] foam, Site site)
    {
        // The cloud hangs at 3.1, just below the shower head at 3.2, so the rain seems to come out
        // of it.
        own.Improvise("rain_cloud", ShowerHead with { Y = 3.1f });
        return own.InTurn(
            Lather(own, foam),
            own.With(own.Effect(WaterEffects.Bubbles, Back), own.With("wash", own.Pause(1.2f))),
            Rinse(site, own, foam),
            Shake(own));
    }

    /// <summary>
    /// Clump i belongs to entry i of Foam, so both must keep the same length and order. Each is
    /// hung before it grows, and starts 0.05 seconds after the one before: the eighth at 0.35, full
    /// size at 0.65.
    /// </summary>
    private static InteractionBehaviorBase Lather(Stall stall, SceneObject[] foam) => stall.InTurn(
    [
        .. Foam.Select((spot, i) => stall.Hang(foam[i], spot.Bone, spot.Offset)),
        stall.Burst(stall.Effect(WaterEffects.Lather, Back), "lather"),
        stall.Play(Foam.Select((spot, i) => new SimpleTransformAnimation(i * 0.05f) { Scale = new(foam[i], new(spot.Size), 0.3f) { Ease = Ease.OutBack } })),
    ]);

    /// <summary>
    /// Both brushes start switched off. Area comes from the caller, stall.Work, which runs this
    /// once it has one.
    /// </summary>
    private static AtWork Scrubbing(Site site, Stall stall, InteractableArea area) => new()
    {
        Area = area,
        Gesture = Cues.Brushing,
        Subject = stall.Object,
        Tool = stall.Object.AddChild("Brush").With(site.View("tool_brush")).Off(),
        LongTool = stall.Object.AddChild("Long brush").With(site.View("tool_long_brush")).Off(),
        Effects = [stall.Effect(WaterEffects.Bubbles, Back), stall.Effect(WaterEffects.Suds, new(0.35f, 1.2f, 0.1f))],
        Sound = site.Scene.Sounds.World("wash", loop: true),
    };

    /// <summary>The foam runs off from the head to the tail, and the mud with it.</summary>
    private static InteractionBehaviorBase Rinse(Site site, Stall stall, SceneObject[] foam)
    {
        var shower = stall.Effect(WaterEffects.Shower, ShowerHead);
        // Half a turn about the X axis points the emitter the other way up, so that the water
        // falls from the shower head.
        shower.Object.LocalRotation = Angles.Turn(180, 0, 0);
        stall.Spot("Rainbow", Back).Add(new Rainbow(site.View("rainbow", castsShadow: false), shower));
        // Works backwards through the table: entry 7 starts to melt at 0.3 seconds and entry 0 at
        // 1.0, which is gone at 1.5. Adding entries to Foam lengthens this beyond RinsingTime.
        // Lather brings the clumps back to size for the next horse.
        var melting = foam.Reverse().Select((clump, i) => new SimpleTransformAnimation(0.3f + i * 0.1f)
        {
            Scale = new(clump, new(0.01f), 0.5f) { Ease = Ease.InQuad },
        });
        // Cleaning starts together with the melting, so the mud goes while foam still covers the
        // horse.
        var rinsing = stall.Together(
            stall.Burst(stall.Effect(WaterEffects.Steam, Back), "steam"),
            stall.Step(new CleanHorseInteractionBehavior()),
            stall.Act(Clips.Pet, share: 0),
            stall.Play(melting),
            stall.Pause(RinsingTime));
        var splashing = stall.With(stall.Effect(WaterEffects.Spray, Back), stall.With(stall.Effect(WaterEffects.Patter, default), rinsing));
        return stall.With("shower", stall.With(shower, splashing));
    }

    /// <summary>
    /// Shared by both sequences, so it leaves out mounting; Build runs that alongside, 0.4 seconds
    /// later.
    /// </summary>
    private static InteractionBehaviorBase Shake(Stall stall) => stall.InTurn(
        stall.Burst(stall.Effect(WaterEffects.Shaken, Back), "shake"),
        stall.Act(Clips.Shake, share: 0.85f),
        stall.Burst(stall.Effect(WaterEffects.Gleam, Back), "gleam"),
        stall.Burst(stall.Effect(WaterEffects.Fondness, Poll), "snort"));

    private static SceneObject[] AddFoam(Site site, Stall stall)
    {
        // The parent is switched off, which keeps the clumps out of sight until Lather hangs them
        // on bones.
        var store = stall.Object.AddChild("Foam").Off();
        return [.. Foam.Select(_ => stall.LeaveBehind(store.AddChild("Clump").With(site.View("foam", castsShadow: false))))];
    }

    /// <summary>Warm water simmers in its boiler, and a bubble bath bubbles.</summary>
    private static void AddUpgrades(Site site)
    {
        // Each upgrade has its own level: the boiler comes at 2, the bath at 3.
        FromLevel.Add(site.Object, "Boiler", level: 2, new(1.5f, 2.25f, -1.55f)).Add(new ParticleEmitter(WaterEffects.Simmer));
        FromLevel.Add(site.Object, "Bubble bath", level: 3, new(-1.45f, 0.8f, -1.6f)).Add(new ParticleEmitter(WaterEffects.Bath));
    }
}
