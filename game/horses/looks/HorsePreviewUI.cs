namespace GameCore.UI;

/// <summary>The part of a screen on which a horse stands alive, to be turned by hand.</summary>
public sealed class HorsePreviewUI : Component
{
    private static readonly Vector3 Offstage = new(0, -100, 0); // no camera of the world looks there

    private IPoolService _poolService = null!;
    private IHorseStyleGeneratorService _styles = null!;
    private Wardrobe _wardrobe = null!;
    private PreviewHorse? _horse;
    private HorseVisualStyle? _look; // one for all horses that are shown, rewritten for each

    /// <summary>With a <see cref="PreviewHorse"/>.</summary>
    public required Template PreviewRenderTemplate { get; init; }

    public required Image PreviewIMG { get; init; }
    public required PreviewRender PreviewRender { get; init; }
    public float SwitchDuration { get; init; } = 0.25f;
    public Easing SwitchEase { get; init; } = Ease.OutBack;

    /// <summary>Nothing until a horse is shown.</summary>
    public PreviewHorse? Horse => _horse;

    /// <summary>One of the player's own, with all that it wears outside.</summary>
    public void Show(HorseSaveData horse)
    {
        Show(horse.Personal.SeenStage, _look == null ? _styles.GenerateStyleFrom(horse) : _styles.ChangeVisualStyle(_look, horse));
        _wardrobe.Dress(_horse!.HorseVisualController, horse.UniqueID);
    }

    public void Show(HorseData horse) =>
        Show(horse.GrownStage, _look == null ? _styles.GenerateStyleFrom(horse.StyleData) : _styles.ChangeVisualStyle(_look, horse.StyleData));

    public void Clear()
    {
        PreviewRender.Unbind();
        PreviewIMG.Sprite = null;
        if (_horse.IsAlive())
        {
            _horse.HorseVisualController.Dispose();
            _poolService.Despawn(_horse);
        }
        _horse = null;
    }

    [Inject]
    private void Construct(IPoolService poolService, IHorseStyleGeneratorService styles, Wardrobe wardrobe)
    {
        _poolService = poolService;
        _styles = styles;
        _wardrobe = wardrobe;
    }

    private void Show(GrownStage stage, HorseVisualStyle look)
    {
        _horse ??= Spawn();
        _horse.ApplyVisual(stage, _look = look);
        PreviewRender.ResetPreview();
        _horse.Transform.StopTweens();
        _horse.Transform.LocalScale = Vector3.Zero;
        _horse.Transform.ScaleTo(1, SwitchDuration).With(SwitchEase);
        _horse.HorseVisualController.Root.SetTrigger(Cues.Greet);
    }

    private PreviewHorse Spawn()
    {
        var horse = _poolService.Spawn<PreviewHorse>(PreviewRenderTemplate, Offstage, Quaternion.Identity);
        PreviewRender.Bind(horse);
        PreviewIMG.Sprite = Sprite.Of("Horse preview", horse.RenderTexture);
        return horse;
    }
}
