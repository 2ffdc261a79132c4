namespace GameModules.PopupOutcomeSystem;

/// <summary>What happens whenever the offer of a kind of window is taken, whoever asked for it.</summary>
public abstract class BasePopupOutcomeConfig
{
    public abstract RvOfferWindowType WindowType { get; }

    /// <summary>The <see cref="IPopupOutcomeProcessor"/> that does it.</summary>
    public abstract Type ProcessorType { get; }
}

public abstract class PopupOutcomeConfig<TProcessor, TSettings>(TSettings settings) : BasePopupOutcomeConfig where TProcessor : IPopupOutcomeProcessor
{
    public TSettings Settings => settings;

    public sealed override Type ProcessorType => typeof(TProcessor);
}
