using Content.Art.Effects;
using Content.Interface;
using Content.Scenes;
using Content.Sounds;
using Content.Tables;

namespace Content.Places;

/// <summary>Once the scene has a tool bench, a place bursts a pipe at every twentieth guest, and waits for somebody with a tool from there.</summary>
internal static class Breakdown
{
    public const float WithinReach = 3.5f; // metres from the middle of the place

    private const int Every = 20;
    private const float RepairTime = 2.5f;

    private static readonly Vector3 OverBoiler = new(0, 1, -0.27f); // from the leak: smoke that rises from the boiler makes room with it

    private static readonly Quaternion Outward = Angles.Turn(30, 25, 0); // out from under the roof, over the head of whoever mends

    /// <summary>What missions call the repair of a place.</summary>
    public static string IdOf(string place) => $"{place}_repair";

    /// <param name="site">What breaks.</param>
    /// <param name="stall">Where the guest waits meanwhile.</param>
    /// <param name="leak">Where it is seen, from the horse.</param>
    /// <param name="service">What nobody can do meanwhile.</param>
    public static ToolInteractionBehavior Add(Site site, Stall stall, Vector3 leak, WaitTimeInAreaInteractionBehavior service)
    {
        var sounds = site.Scene.Sounds;
        var spot = stall.Spot("Breakdown", leak);
        var tools = new ItemFilter();
        var jet = stall.Effect(WaterEffects.Leak, leak);
        jet.Object.LocalRotation = Outward;
        var smoke = stall.Effect(WaterEffects.Smoke, leak + OverBoiler);
        smoke.Object.Name = "Smoke";
        var repair = spot.Add(new ToolInteractionBehavior
        {
            UniqueID = IdOf(site.Name),
            Time = RepairTime,
            Filter = tools,
            BreakdownFrequency = Every,
            AwakeBreakdownCount = 0,
            BreaksAlone = true,
            Halts = [service],
            InteractableArea = Area.Add(site.Object, site.Behind, Handover.Carriers, isPainted: true),
            Post = site.Object.AddChild("Repair spot"),
            ProgressBar = WorkBar.Add(site.Object, Icon.Tools.Sprite, site.Behind with { Y = 3 }),
            Effects = [jet, smoke],
            BreakSound = sounds.Carrying("machine-breaks"),
            RepairSound = sounds.World("ratchet", loop: true),
        });
        repair.Post.LocalPosition = site.Behind;
        ShowWhere(site, repair, service.Post);
        var pole = stall.OnPole(site.View("hand_hammer")); // in the saddle
        AddMending(spot, repair, pole, sounds.World("hammer"), stall.Effect(WaterEffects.Sparks, leak), stall.Effect(WaterEffects.Gleam, leak));
        site.Scene.Links.Add(() =>
        {
            if (site.Scene.Places.OfKind(PlaceKind.ToolBench).FirstOrDefault() is not { } bench) return;
            tools.SetFilters(any: false, [bench.Product.Kind]);
            repair.RequiredPlace = bench.Builder;
        });
        return repair;
    }

    /// <summary>
    /// While it is broken, a picture of the tools lies where one works otherwise. Whoever brings them stops beside smoke and water, and goes there.
    /// </summary>
    private static void ShowWhere(Site site, ToolInteractionBehavior repair, SceneObject usual)
    {
        var mark = Area.Mark(site.Object, usual.LocalPosition, GroundSign.Stand, Icon.Tools.Sprite).Off();
        repair.InteractableArea.Graphics = mark;
        var around = site.Object.AddChild("Around").Off();
        around.Add(Area.Ground(Shape.Cylinder(WithinReach, 2, Vector3.UnitY)));
        around.Add(new InteractableArea { InteractionEntityType = InteractionEntityType.Player, Hesitation = WaitUntilOff }).OnAreaEnter += GoThere;
        repair.OnWearChanged += isBroken =>
        {
            mark.Active = around.Active = isBroken;
            usual.Active = !isBroken;
        };

        void GoThere(IInteractionEntity entity)
        {
            var post = repair.Post.Position;
            var rider = (Player)entity;
            if (rider.ItemHolder.GetItemCount(repair.Filter) > 0 && Vector3.Distance(rider.Intent.Here, post) >= NearMark.OnPaint) rider.StepUpTo(post);
        }
    }

    /// <summary>Who rides there may only be on his way past it, with the tools in his arms.</summary>
    private static float WaitUntilOff(IInteractionEntity entity) => ((Player)entity).Intent.IsOnFoot ? 0 : float.PositiveInfinity;

    private static void AddMending(
        SceneObject spot, ToolInteractionBehavior repair, SceneObject pole, AudioData blow, ParticleEmitter sparks, ParticleEmitter gleam)
    {
        spot.Add(new AtWork
        {
            Area = repair.InteractableArea,
            Gesture = Cues.Hammering,
            LongTool = pole,
            Subject = spot,
            Effects = [sparks],
            Sound = blow,
            Beat = Art.People.Clips.Hammer.Length,
            FirstBeat = Art.People.Clips.HammerBlow,
        }).Follow(repair);
        var chime = spot.Add(new Heard("gleam") { OnAppearing = false });
        repair.OnWorkDone += () =>
        {
            gleam.Play();
            chime.Play();
        };
    }
}
