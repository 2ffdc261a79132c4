namespace KestrumTemplates.RvPlacements;

/// <summary>One kind of offer window, as its author made it. Its strategy keeps what it has seen, so each window needs a config of its own.</summary>
public sealed record RvOfferPopupConfig
{
    public required RvOfferWindowType WindowType { get; init; }

    /// <summary>The key of the window's record: no other has it, and it never changes.</summary>
    public required string PlacementName { get; init; }

    /// <summary>An object with an <see cref="RvOfferWindow"/>.</summary>
    public required Template Prefab { get; init; }

    /// <summary>Shows how long the offer is open.</summary>
    public bool UseTimer { get; init; }

    public Template? PreviewItem { get; init; }
    public PopupStylePreset PopupStyle { get; init; }
    public PopupButtonsConfig? ButtonsConfig { get; init; }
    public PopupHideAnimationConfig? HideAnimationConfig { get; init; }
    public PopupAudioConfig? AudioConfig { get; init; }
    public IPopupHandlerStrategy HandlerStrategy { get; init; } = new DefaultHandlerStrategy();
    public DownAreaConfig DownAreaConfig { get; init; } = new();

    /// <summary>Whose items the lower area shows.</summary>
    public BriskoPurchasableProductData? DownAreaProductData { get; init; }

    public BackgroundZoneConfig BackgroundZone { get; init; } = new();
    public HeaderZoneConfig HeaderZone { get; init; } = new();
    public TextZoneConfig TextZone { get; init; } = new() { IsEnabled = false };
    public DiscountZoneConfig DiscountZone { get; init; } = new() { IsEnabled = false };
    public DownAreaHeaderZoneConfig DownAreaHeaderZone { get; init; } = new() { IsEnabled = false };

    /// <summary>Applied last, in their order.</summary>
    public IReadOnlyList<ZoneOverrideConfig> CustomZones { get; init; } = [];
}

/// <summary>Objects with a <see cref="RewardButtonUI"/>: for the first time, which may be free, and for all later ones.</summary>
public sealed record PopupButtonsConfig(IReadOnlyList<Template> FreeButtonPrefabs, IReadOnlyList<Template> PaidButtonPrefabs, float ButtonScaleMultiplier = 1);

public sealed record PopupHideAnimationConfig(float FadeTargetAlpha = 0, float FadeDuration = 0.3f, float HideDelay = 0);

public sealed record PopupAudioConfig(AudioData? OpenAudio = null, AudioData? SuccessAudio = null, float OpenAudioDelay = 0.3f);
