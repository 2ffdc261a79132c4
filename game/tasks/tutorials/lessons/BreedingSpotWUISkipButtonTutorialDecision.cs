/*
 * Lights the skip button of an active breeding spot, at once or when OnSkipButtonShowed comes. The
 * lesson ends when the button is pressed or closes while lit, or straight away when no spot is
 * active.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Without a pen there is nothing to learn.</summary>
public sealed class BreedingSpotWUISkipButtonTutorialDecision(BreedingSpotWUISkipButtonTutorialScenario scenario, IUnmaskUIService unmaskService, World world)
    : HighlightTutorialDecision(scenario, unmaskService)
{
    private IBreedingSpotWUI? _spot;

    protected override void Teach()
    {
        _spot = world.All<IBreedingSpotWUI>().Find(static spot => spot is Component { Object.IsActive: true });
        if (_spot == null)
        {
            Complete();
            return;
        }
        _spot.OnSkipButtonPressed += Complete;
        if (_spot.SkipButton != null) ShowButton();
        else _spot.OnSkipButtonShowed += ShowButton;
    }

    protected override void LetGo()
    {
        if (_spot == null) return;
        // Removing a handler that was never added does nothing, so this fits whether or not the
        // button was ever shown.
        _spot.OnSkipButtonPressed -= Complete;
        _spot.OnSkipButtonShowed -= ShowButton;
        _spot.OnSkipButtonClosed -= Complete;
    }

    private void ShowButton()
    {
        // Taken off so that a later showing does not add a second light and a second close
        // handler.
        _spot!.OnSkipButtonShowed -= ShowButton;
        _spot.OnSkipButtonClosed += Complete; // the time may run out while the light is on
        Highlight(_spot.SkipButton!);
    }
}
