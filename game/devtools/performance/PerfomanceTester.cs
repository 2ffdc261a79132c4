using static Engine.Tree;

namespace Kestrum.DeveloperUtilities;

/// <summary>Switches off what is costly to draw, one thing at a time, so that a tester sees what each is worth on his machine.</summary>
internal sealed class PerfomanceTester : BaseDeveloperTool
{
    private const string Format = "{0:0.0}", Shadows = "Shadows", PostProcessing = "Post Processing";

    private readonly SceneObject _holder = Column(10).Wide();
    private IAdaptivePerformanceService _adaptive = null!;
    private float _resolution = 1, _dpi = 1;

    private PerfomanceTester() => Content = Column(30, _holder).Size(520, Rectangle.Fit).At(1, 0.5f, -275);

    public static Template Template { get; } = TemplateOf("Performance", "Performance", place: 1, () => new PerfomanceTester());

    /// <summary>Each scene asks, and the first one is heard: the switches outlive them.</summary>
    public void SetupDirectionalLight(Views views)
    {
        if (_holder.Child(Shadows) == null) _holder.Add(PerfomanceTesterButton.Build(Shadows, () => views.HasShadows, on => views.HasShadows = on));
    }

    public void SetupVolume(ViewEffects volume)
    {
        if (_holder.Child(PostProcessing) != null) return;
        _holder.Add(PerfomanceTesterButton.Build(PostProcessing, () => volume.AreOn, on => volume.AreOn = on));
        var effects = Content!.Add(Column(10).Wide());
        foreach (var effect in volume.All.Where(effect => effect.IsOn))
            effects.Add(PerfomanceTesterButton.Build(effect.Name, () => effect.IsOn, on => effect.IsOn = on));
    }

    protected override void InitInternal()
    {
        _holder.Add(PerfomanceTesterSlider.Build("Resolution: ", Format, _resolution, value => Sharpen(value, _dpi)));
        _holder.Add(PerfomanceTesterSlider.Build("DPI: ", Format, _dpi, value => Sharpen(_resolution, value)));
        _holder.Add(PerfomanceTesterButton.Build("Skybox", () => World.Views.HasSky, on => World.Views.HasSky = on));
    }

    [Inject]
    private void Construct(IAdaptivePerformanceService adaptive) => _adaptive = adaptive;

    private void Sharpen(float resolution, float dpi)
    {
        _resolution = resolution;
        _dpi = dpi;
        _adaptive.DisableAutoSettings(); // it would soon put its own value back
        World.Views.Sharpness = resolution * dpi;
    }
}
