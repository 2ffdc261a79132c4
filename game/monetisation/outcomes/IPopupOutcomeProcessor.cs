/*
 * Lets processors for different configs be called through one interface; the base class casts to
 * TConfig, so a wrong config throws InvalidCastException.
 */
namespace GameModules.PopupOutcomeSystem;

public interface IPopupOutcomeProcessor
{
    void Process(BasePopupOutcomeConfig config);
}

public abstract class PopupOutcomeProcessor<TConfig> : IPopupOutcomeProcessor where TConfig : BasePopupOutcomeConfig
{
    void IPopupOutcomeProcessor.Process(BasePopupOutcomeConfig config) => Process((TConfig)config);

    protected abstract void Process(TConfig config);
}
