/*
 * Links a window to the strategy in its config. The window binds it once in Initialize, asks
 * Accepts before Take, and calls ShowButtons at each show. A press then goes through Celebrate,
 * whose callback leads to End.
 */
namespace KestrumTemplates.RvPlacements;

public sealed partial class RvOfferWindow
{
    /// <summary>Does what the strategy of a config says.</summary>
    private sealed class Configured(RvOfferPopupConfig config) : IOfferManner
    {
        private RvOfferWindow _window = null!;
        private SaveData _saveData = null!;

        private IPopupHandlerStrategy Strategy => config.HandlerStrategy;

        public void Bind(RvOfferWindow window, SaveData saveData)
        {
            _window = window;
            _saveData = saveData;
        }

        public bool Accepts(ShowRvOfferContainer request) => Strategy.HasSomething;

        public void Take(ShowRvOfferContainer request) => Strategy.SetupContainer(request);

        public void ShowButtons(ShowRvOfferContainer request)
        {
            // The strategy gets the window and config before it makes the buttons, and then
            // configures the very ones it returned.
            Strategy.SetupHandler(_window, config);
            Strategy.ConfigureButtons(Strategy.SetupButtons(_window.ButtonsController, _saveData, request));
        }

        /// <summary>
        /// Get, RV and Gem count as a success; Continue skips message and animation. A hidden
        /// window, or one without an animator, goes on at once.
        /// </summary>
        public void Celebrate(ButtonType type, Action goOn)
        {
            if (type is ButtonType.Get or ButtonType.RV or ButtonType.Gem) _window._outcomeService.ProcessSuccess(config.WindowType);
            if (type != ButtonType.Continue) _window._messagingClient.Publish(new RvOfferWindowCompletedMessage(config.WindowType, type));
            if (type != ButtonType.Continue && _window is { IsShowing: true, SuccessAnimator: { } animator }) animator.Play(type, goOn);
            else goOn();
        }

        public void End(ButtonType type, ShowRvOfferContainer request) => Strategy.OnApplyButtonPressed(type, _window, _saveData, request);
    }
}
