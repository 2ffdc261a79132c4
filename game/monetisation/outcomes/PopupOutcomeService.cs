/*
 * Finds the config of a taken offer's window, runs the processor that the config names and then
 * calls the window's subscribers. Configs are fixed at construction, where a second one for the
 * same window type throws.
 */
namespace GameModules.PopupOutcomeSystem;

internal sealed class PopupOutcomeService : IPopupOutcomeService
{
    private readonly Dictionary<RvOfferWindowType, BasePopupOutcomeConfig> _configsByWindowType = [];
    /// <summary>
    /// Filled on first use; configs that name the same processor type share one instance, so its
    /// fields outlive a call.
    /// </summary>
    private readonly Dictionary<Type, IPopupOutcomeProcessor> _processorsByType = [];
    private readonly Dictionary<RvOfferWindowType, Action?> _successCallsByWindowType = [];
    private readonly Container _container;

    public PopupOutcomeService(IReadOnlyList<BasePopupOutcomeConfig> configs, Container container)
    {
        _container = container;
        foreach (var config in configs)
            if (!_configsByWindowType.TryAdd(config.WindowType, config))
                throw new ArgumentException($"[PopupOutcomeService] Duplicate WindowType: {config.WindowType}");
    }

    public void ProcessSuccess(RvOfferWindowType windowType)
    {
        if (!_configsByWindowType.TryGetValue(windowType, out var config)) return;
        if (!_processorsByType.TryGetValue(config.ProcessorType, out var processor))
            processor = _processorsByType[config.ProcessorType] = (IPopupOutcomeProcessor)_container.Make(config.ProcessorType);
        processor.Process(config);
        // Comes after the processor, so subscribers see its effects, and hear nothing if it
        // throws.
        _successCallsByWindowType.GetValueOrDefault(windowType)?.Invoke();
    }

    public void Subscribe(RvOfferWindowType windowType, Action onSuccess) =>
        _successCallsByWindowType[windowType] = _successCallsByWindowType.GetValueOrDefault(windowType) + onSuccess;

    /// <summary>
    /// Taking away the last subscriber leaves null, which ProcessSuccess skips.
    /// </summary>
    public void Unsubscribe(RvOfferWindowType windowType, Action onSuccess) =>
        _successCallsByWindowType[windowType] = _successCallsByWindowType.GetValueOrDefault(windowType) - onSuccess;
}
