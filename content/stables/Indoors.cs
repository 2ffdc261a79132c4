using Content.Art.Pieces;
using Content.Scenes;

namespace Content.Stables;

/// <summary>The air of the hall: warm light that falls in through door and windows, and lanterns that glow. It ends with the scene.</summary>
internal sealed class Indoors : Component
{
    /// <summary>More from the front than outdoors, so that it reaches the faces in the boxes. The shade is that of wood and straw.</summary>
    private static readonly Light Warm = new()
    {
        Sun = Vector3.Normalize(new(-0.42f, 0.85f, -0.72f)),
        SunColor = new(0.78f, 0.62f, 0.4f),
        SkyColor = new(0.52f, 0.48f, 0.48f),
        GroundColor = new(0.46f, 0.34f, 0.24f),
    };

    protected override void OnCreated()
    {
        Object.Add(new Daylight(Warm));
        Add(StableEffects.Motes, new(0, 1.6f, 0));
        foreach (var lantern in StableHall.Lanterns) Add(StableEffects.LanternGlow, lantern + new Vector3(0, 0.14f, 0));
        foreach (var window in StableHall.SunnyWindows) AddSunbeam(window);
    }

    private void AddSunbeam(Vector3 window)
    {
        var beam = Add(StableEffects.Sunbeam, window);
        beam.Place(beam.Position - Warm.Sun * StableEffects.SunbeamLength / 2, Angles.Look(Warm.Sun));
    }

    private SceneObject Add(Template effect, Vector3 at) => effect.Copy(Object.Container, Object, at);
}
