namespace GameCore.UI;

/// <summary>What the new level lets the player break, one after the other.</summary>
public sealed class PreviewItemsViewUI : Component
{
    public const int MaxPreviewItemsCount = 5;

    private readonly List<BreakableItemPreviewUI> _previewItems = [];
    private IPoolService _poolService = null!;

    public required Group View { get; init; }
    public required SceneObject Content { get; init; }
    public required Template BreakableItemPreviewUIPrefab { get; init; }

    /// <summary>What stands over the things, and what stands in their place when the level brings none.</summary>
    public SceneObject? Heading { get; init; }
    public SceneObject? NothingNew { get; init; }

    public FadeSettings ViewFade { get; init; } = new(0.15f, Ease.OutQuad);
    public MoveSettings ViewMove { get; init; } = new(new(0, -20), 0.15f, Ease.OutQuad);
    public FadeSettings PreviewItemFade { get; init; } = new(0.1f, Ease.OutQuad);
    public FadeSettings PreviewItemScale { get; init; } = new(0.12f, Ease.OutBack);

    public void Setup(IReadOnlyList<BreakableItemData>? items)
    {
        Dispose();
        Hide();
        for (var i = 0; i < Math.Min(items?.Count ?? 0, MaxPreviewItemsCount); i++)
        {
            var preview = _poolService.Spawn<BreakableItemPreviewUI>(BreakableItemPreviewUIPrefab, Content);
            preview.SetIcon(items![i].Icon);
            preview.SetName(items[i].Title);
            preview.Content.Opacity = 0;
            _previewItems.Add(preview);
        }
        Heading?.Active = _previewItems.Count > 0;
        NothingNew?.Active = _previewItems.Count == 0;
    }

    public Tween Show()
    {
        Hide();
        var sequence = World.Tweens.Sequence()
            .Append(View.FadeTo(1, ViewFade.Duration).With(ViewFade.Ease))
            .Append(View.Object.Rectangle.PositionTo(Vector2.Zero, ViewMove.Duration).With(ViewMove.Ease));
        foreach (var item in _previewItems)
        {
            item.Content.Opacity = 0;
            item.Object.LocalScale = Vector3.Zero;
            sequence.Append(item.Content.FadeTo(1, PreviewItemFade.Duration).With(PreviewItemFade.Ease))
                .Join(item.Object.ScaleTo(1, PreviewItemScale.Duration).With(PreviewItemScale.Ease));
        }
        return sequence;
    }

    public void Dispose()
    {
        foreach (var item in _previewItems)
            if (item.IsAlive()) _poolService.Despawn(item);
        _previewItems.Clear();
    }

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;

    private void Hide()
    {
        View.Opacity = 0;
        View.Object.Rectangle.Position = ViewMove.Offset;
    }
}
