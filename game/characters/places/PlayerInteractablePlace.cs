/*
 * Keeps one chain running for as long as the place works. Each completion is announced and then
 * starts the next pass, at once or a frame later. Starting needs both initialisation and a working
 * place, so OnStarted and OnEnabled each try, and the guard in StartInteraction turns away the
 * attempt that comes too early or twice.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Runs its chain over and over; its steps watch the player themselves.</summary>
public sealed class PlayerInteractablePlace : InteractablePlace
{
    private long _startedIn;
    private Routine _nextPass;
    private bool _isInitialized;

    public InteractionChain InteractionChain { get; init; } = new();

    public string ActiveChain => InteractionChain.CurrentBehaviorName;

    public void StartInteraction()
    {
        if (!_isInitialized || !IsWorking || InteractionChain.IsRunning) return;
        // Noted before the start, because a chain without waits can complete inside the call
        // below, and Completed compares this number.
        _startedIn = World.Clock.FrameNumber;
        InteractionChain.StartExecution();
    }

    protected override void OnStarted()
    {
        InteractionChain.Initialize(this);
        _isInitialized = true;
        StartInteraction();
    }

    protected override void OnDestroyed()
    {
        if (_isInitialized) InteractionChain.Dispose();
    }

    protected override void OnEnabled()
    {
        InteractionChain.OnCompleted += Completed;
        StartInteraction();
    }

    protected override void OnDisabled()
    {
        // Detached before the stop, so that stopping cannot set off another pass.
        InteractionChain.OnCompleted -= Completed;
        InteractionChain.StopExecution();
    }

    private void Completed()
    {
        InvokeInteractionCompleted();
        if (_startedIn == World.Clock.FrameNumber) World.Routines.Replace(ref _nextPass, StartNextFrame(), Object); // steps without a wait would never give way
        else StartInteraction();
    }

    private IEnumerator<Wait> StartNextFrame()
    {
        yield return Wait.Frame;
        // The guard is checked again here, as the place may have been switched off during the
        // frame.
        StartInteraction();
    }
}
