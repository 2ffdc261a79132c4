namespace GameModules.ResourceSpending;

/// <summary>
/// Shows buttons beside a machine that works, while the rider stands there. Whoever pays for one saves some of its time. They come when all is in,
/// so that no price rises under the player's finger.
/// </summary>
public sealed class ResourceConverterSkipButton : Component
{
    private static readonly TimeSpan WorthIt = TimeSpan.FromMilliseconds(100);

    private readonly List<RewardButtonUI> _buttons = [];
    private IWorldUIService? _worldUIService;
    private bool _isInteract;
    private TimeSpan _left;
    private int _shownUnits;

    public required ResourceConverter Converter { get; init; }
    public required InteractableArea InteractableArea { get; init; }

    /// <summary>Each a <see cref="RewardButtonUI"/>, with the place over which it floats.</summary>
    public required IReadOnlyList<(Template Button, SceneObject Position)> Buttons { get; init; }

    public int SkipSeconds { get; init; } = 1800;

    /// <summary>Skips so many units in place of a fixed time, if it is not 0.</summary>
    public int SkipCount { get; init; }

    /// <summary>In gems, for a full skip. A shorter one costs its share.</summary>
    public int MaxGemPrice { get; init; } = 10;

    /// <summary>The amount, usually followed by the currency as a character.</summary>
    public string InfoFormat { get; init; } = "{0}";

    public event Action? OnShown, OnPressed, OnClosed;

    private int Seconds => Math.Max(SkipCount > 0 ? SkipCount * Converter.ConvertRateSeconds : SkipSeconds, 1);

    [Inject]
    private void Construct(IWorldUIService? worldUIService = null) => _worldUIService = worldUIService;

    protected override void OnCreated()
    {
        InteractableArea.OnAreaEnter += Enter;
        InteractableArea.OnAreaExit += Exit;
        Converter.OnRemainTimeChanged += Refresh;
    }

    protected override void OnDisabled() => Hide();

    protected override void OnDestroyed()
    {
        InteractableArea.OnAreaEnter -= Enter;
        InteractableArea.OnAreaExit -= Exit;
        Converter.OnRemainTimeChanged -= Refresh;
    }

    private void Enter(IInteractionEntity entity)
    {
        _isInteract = true;
        Refresh(_left);
    }

    private void Exit(IInteractionEntity entity)
    {
        _isInteract = false;
        Hide();
    }

    private void Refresh(TimeSpan left)
    {
        _left = left;
        if (left <= WorthIt || Converter.IsTakingIn) Hide();
        else if (_isInteract && _buttons.Count == 0) Show();
        WritePrices();
    }

    private void Show()
    {
        if (_worldUIService == null) return; // a scene without screens
        foreach (var (template, position) in Buttons)
        {
            var button = (RewardButtonUI)_worldUIService.Spawn(template, position.Position);
            button.Initialize();
            button.OnClicked += Press;
            _buttons.Add(button);
        }
        _shownUnits = -1;
        WritePrices();
        foreach (var button in _buttons) button.Show();
        if (_buttons.Count > 0) OnShown?.Invoke();
    }

    private void Hide()
    {
        foreach (var button in _buttons)
        {
            button.SetInteractableBlock(this, isBlocked: _left <= WorthIt); // nobody pays for what is done
            button.Hide(() => World.Routines.Start(PutAway(button)));
        }
        _buttons.Clear();
    }

    /// <summary>Who has pressed it as it went still gets what he pays for.</summary>
    private IEnumerator<Wait> PutAway(RewardButtonUI button)
    {
        while (button.IsPaying) yield return Wait.Frame;
        button.OnClicked -= Press;
        button.RemoveInteractableBlock(this);
        _worldUIService!.Despawn(button);
        OnClosed?.Invoke();
    }

    private void Press()
    {
        OnPressed?.Invoke();
        Converter.Skip(Seconds);
    }

    private void WritePrices()
    {
        if (_buttons.Count == 0) return;
        var rate = Math.Max(Converter.ConvertRateSeconds, 1);
        var all = Math.Max(Seconds / rate, 1);
        var units = Math.Min(all, (int)Math.Ceiling(_left.TotalSeconds / rate)); // the one in work is finished, too
        if (units == _shownUnits) return;
        _shownUnits = units;
        foreach (var button in _buttons)
        {
            if (button is not RewardButtonWithInfoUI info) continue;
            info.SetInfoText(string.Format(InfoFormat, units));
            if (MaxGemPrice > 0) info.SetGemPrice(Math.Max((int)Math.Round((double)units / all * MaxGemPrice), 1));
        }
    }
}
