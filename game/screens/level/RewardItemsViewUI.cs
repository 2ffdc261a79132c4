namespace GameCore.UI;

/// <summary>What the new level brings: strength and gems.</summary>
public sealed class RewardItemsViewUI : Component
{
    private readonly List<LevelUpToolRewardUI> _cards = [];
    private IPoolService _poolService = null!;
    private IToolService _toolService = null!;

    public required Group View { get; init; }
    public required SceneObject Content { get; init; }
    public required Template PowerRewardUIPrefab { get; init; }
    public required Template GemRewardUIPrefab { get; init; }
    public FadeSettings Fade { get; init; } = new(0.15f, Ease.OutQuad);
    public MoveSettings Move { get; init; } = new(new(0, -20), 0.15f, Ease.OutQuad);

    public void Setup(int level, Sprite? tool, int rewardGemCount)
    {
        Dispose();
        Hide();
        var power = _toolService.GetClearDamage(level);
        var strength = AddCard(PowerRewardUIPrefab);
        strength.IconIMG.Sprite = tool;
        strength.SetValues(power, power - _toolService.GetClearDamage(level - 1));
        AddCard(GemRewardUIPrefab).SetValues(rewardGemCount);
    }

    public Tween Show()
    {
        Hide();
        return World.Tweens.Sequence()
            .Append(View.FadeTo(1, Fade.Duration).With(Fade.Ease))
            .Join(View.Object.Rectangle.PositionTo(Vector2.Zero, Move.Duration).With(Move.Ease));
    }

    public void Dispose()
    {
        foreach (var card in _cards)
            if (card.IsAlive()) _poolService.Despawn(card);
        _cards.Clear();
    }

    [Inject]
    private void Construct(IPoolService poolService, IToolService toolService)
    {
        _poolService = poolService;
        _toolService = toolService;
    }

    private LevelUpToolRewardUI AddCard(Template template)
    {
        var card = _poolService.Spawn<LevelUpToolRewardUI>(template, Content);
        _cards.Add(card);
        return card;
    }

    private void Hide()
    {
        View.Opacity = 0;
        View.Object.Rectangle.Position = Move.Offset;
    }
}
