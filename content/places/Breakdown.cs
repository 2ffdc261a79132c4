using Content.Art.Effects;
using Content.Interface;
using Content.Scenes;
using Content.Tables;

namespace Content.Places;

/// <summary>Once the scene has a tool bench, a place bursts a pipe at every twelfth guest, and waits for somebody with a tool from there.</summary>
internal static class Breakdown
{
    private const int Every = 12;
    private const float RepairTime = 2.5f;

    /// <summary>What missions call the repair of a place.</summary>
    public static string IdOf(string place) => $"{place}_repair";

    /// <param name="site">What breaks.</param>
    /// <param name="stall">Where the guest waits meanwhile.</param>
    /// <param name="leak">Where it is seen, from the horse.</param>
    public static ToolInteractionBehavior Add(Site site, Stall stall, Vector3 leak)
    {
        var (sounds, spot, tools) = (site.Scene.Sounds, stall.Spot("Breakdown", leak), new ItemFilter());
        var repair = spot.Add(new ToolInteractionBehavior
        {
            UniqueID = IdOf(site.Name),
            Time = RepairTime,
            Filter = tools,
            BreakdownFrequency = Every,
            AwakeBreakdownCount = Every,
            InteractableArea = Area.Add(site.Object, site.Behind, Handover.Carriers),
            Post = site.Object.AddChild("Repair spot").With(new PointerClearance(WorkBar.Clearance)),
            ProgressBar = WorkBar.Add(site.Object, Icon.Tools.Sprite, site.Behind with { Y = 3 }),
            Effects = [stall.Effect(WaterEffects.Leak, leak), stall.Effect(WaterEffects.Smoke, leak + Vector3.UnitY)],
            BreakSound = sounds.World("machine-breaks"),
            RepairSound = sounds.World("ratchet", loop: true),
        });
        repair.Post.LocalPosition = site.Behind;
        spot.Add(new AtWork { Area = repair.InteractableArea, Gesture = "Brushing", Subject = spot }).Follow(repair);
        site.Scene.Links.Add(() =>
        {
            if (site.Scene.Places.OfKind(PlaceKind.ToolBench).FirstOrDefault() is not { } bench) return;
            tools.SetFilters(any: false, [bench.Product.Kind]);
            repair.RequiredPlace = bench.Builder;
        });
        return repair;
    }
}
