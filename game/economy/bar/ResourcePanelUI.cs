namespace GameModules.GameResources.UI;

/// <summary>One currency in the bar: its icon and how much of it there is.</summary>
public sealed class ResourcePanelUI : Component
{
    private TweenPV? _count;
    private PlaceValueNumberInt _shown;
    private Vector3 _authoredScale = Vector3.One;
    private Tween _scaling, _fading, _settling;

    public required Group CanvasGroup { get; init; }
    public required Image Icon { get; init; }
    public required Text CountText { get; init; }

    /// <summary>Lets icons fly into this panel.</summary>
    public required UIParticleAnimator ParticleAnimator { get; init; }

    /// <summary>Parts of the panel that are started once it knows its currency.</summary>
    public List<IInitializable> Initializables { get; init; } = [];

    /// <summary>How many places of its bar are seen.</summary>
    public int VisibleItemsCount { get; set; } = 4;

    public float ChangeCountTime { get; init; } = 0.5f;
    public float MoveTime { get; init; } = 0.3f;
    public float ShakeStrength { get; init; } = 0.2f;
    public float ShakeDuration { get; init; } = 0.25f;
    public int ShakeVibrato { get; init; } = 6;
    public float ShakeElasticity { get; init; } = 0.5f;

    public CurrencyType CurrencyType { get; private set; }

    public Sprite? ParticleIcon { get; private set; }

    public Rectangle IconTransform => Icon.Rectangle;

    public void Initialize(CurrencyData data)
    {
        CurrencyType = data.CurrencyType;
        Object.Name = $"{Object.Name} {CurrencyType}";
        Icon.Sprite = data.Icon;
        ParticleIcon = data.ParticleIcon;
        foreach (var part in Initializables) part.Initialize();
    }

    public void LoadResourceCount(PlaceValueNumberInt count)
    {
        _count?.Stop();
        Write(count);
    }

    /// <summary>Counts from what it shows to this.</summary>
    public void SetResourceCount(PlaceValueNumberInt count) =>
        (_count ??= new TweenPV(World, Write)).PlaceValue(_shown, count, ChangeCountTime);

    public void Visualize(Vector3 worldPosition, Sprite? icon, Action? onComplete) => ParticleAnimator.Play(worldPosition, icon, onComplete);

    /// <summary>Seen, whatever its place.</summary>
    public void Show()
    {
        _fading.Stop();
        CanvasGroup.Opacity = 1;
        Object.Active = true;
    }

    /// <summary>Is in this place of its bar.</summary>
    public void LoadPlaceholder(int index)
    {
        _fading.Stop();
        _settling.Stop();
        CanvasGroup.Opacity = GetFade(index);
        Object.Rectangle.Position = default;
    }

    /// <summary>Glides to this place of its bar.</summary>
    public void SetPlaceholder(int index)
    {
        _fading.Stop();
        _settling.Stop();
        _fading = CanvasGroup.FadeTo(GetFade(index), Math.Abs(GetFade(index) - CanvasGroup.Opacity)).With(Ease.Linear);
        _settling = Object.Rectangle.PositionTo(default, MoveTime);
    }

    public float GetFade(int index) => index < VisibleItemsCount ? 1 : 0;

    /// <summary>Something has landed in it.</summary>
    public void Shake()
    {
        _scaling.Stop();
        Object.LocalScale = _authoredScale;
        _scaling = Object.PunchScale(new(ShakeStrength), ShakeDuration, ShakeVibrato, ShakeElasticity);
    }

    /// <summary>To the size that it was made with, whatever it is in the middle of.</summary>
    public Tween GrowFrom(Vector3 scale, float seconds)
    {
        _scaling.Stop();
        return _scaling = Object.ScaleTo(_authoredScale, seconds).From(scale);
    }

    protected override void OnCreated() => _authoredScale = Object.LocalScale;

    private void Write(PlaceValueNumberInt count)
    {
        _shown = count;
        CountText.Write($"{count:short}");
    }
}
