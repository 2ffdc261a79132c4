using Content.Art.Effects;
using Content.Sounds;
using Content.Tables;

namespace Content.Places;

/// <summary>The water in a trough. One sees at a glance how much is left, and it splashes while that changes.</summary>
internal static class Basin
{
    private const float Bottom = 0.17f, Brim = 0.56f;

    /// <summary>Which ware carries which liquid.</summary>
    public static LiquidSettingData Settings =>
        new(new Dictionary<LiquidType, ItemFilter> { [LiquidType.Water] = new(Wares.KindsOf(WareForm.Water)) });

    /// <param name="site">Whose it is.</param>
    /// <param name="at">Where the trough stands.</param>
    /// <param name="yaw">How it is turned.</param>
    /// <param name="water">What it holds.</param>
    public static LiquidHolder Add(Site site, Vector3 at, float yaw, LiquidHolder water)
    {
        var basin = site.Object.AddChild("Basin", at, Angles.Turn(0, yaw, 0));
        var surface = basin.AddChild("Water");
        surface.Add(site.View("trough_water", castsShadow: false));
        basin.Add(new LiquidTransformByFill
        {
            LiquidHolder = water,
            MoveTarget = surface,
            LocalFromPosition = new(0, Bottom, 0),
            LocalToPosition = new(0, Brim, 0),
            FromScale = new(1, 1, 0.85f),
            StopDelay = 0.35f,
            Vfx = surface.Add(new ParticleEmitter(WaterEffects.Slosh)),
        });
        var splash = basin.Add(new Heard("splash") { OnAppearing = false });
        water.OnAdded += _ => splash.Play();
        return basin.Add(water);
    }
}
