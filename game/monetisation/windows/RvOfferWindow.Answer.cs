namespace KestrumTemplates.RvPlacements;

// From a press to the answer: an outcome is settled at once, concluded when its animation is over, and told last.
public sealed partial class RvOfferWindow
{
    private ShowRvOfferContainer? _next; // came while the last outcome was being settled

    /// <summary>The end of an offer that was taken.</summary>
    public void OfferSuccess()
    {
        if (Audio.SuccessAudio is { } sound) _audioService.Play(sound);
        Answer(isTaken: true);
    }

    /// <summary>The end of an offer that was left.</summary>
    public void CloseButtonCallback()
    {
        _analyticsEvents.SendRVPopupEvent(PlacementName, "Close");
        Answer(isTaken: false);
        _messagingClient.Publish(new RvOfferWindowClosedMessage(WindowType));
    }

    /// <summary>Takes a request that is shown when the outcome of this one is over.</summary>
    internal void SetupNext(ShowRvOfferContainer container)
    {
        if (!_manner.Accepts(container)) return;
        var replaced = _next?.Callback;
        _next = container;
        container.PlacementName = PlacementName;
        container.IsAccepted = true;
        replaced?.Invoke(false);
    }

    private void OnRewardClicked(ButtonType type)
    {
        if (IsOpen) _manner.Celebrate(type, Settle(() => _manner.End(type, _request!)));
    }

    private void OnCloseButtonPressed()
    {
        if (!IsOpen) return;
        _hapticService.Light();
        var conclude = Settle(CloseButtonCallback);
        if (Stage?.Item is { } preview) preview.ActivateCloseEvent(OnReadyToClose);
        else OnReadyToClose();

        void OnReadyToClose()
        {
            if (CloseAnimation != null) CloseAnimation.Play(conclude);
            else conclude();
        }
    }

    /// <summary>Nothing can be pressed any more. Gives what an animation calls at its end; that does nothing once this outcome is over.</summary>
    private Action Settle(Action conclusion)
    {
        _conclusion = conclusion;
        Content.Responds = false;
        ButtonsController.SetInteractable(false);
        LifecycleTimerDisplay?.Enabled = false; // or it would show how long the offer rests now
        return () =>
        {
            if (ReferenceEquals(_conclusion, conclusion)) Conclude();
        };
    }

    private void Conclude()
    {
        var conclusion = _conclusion;
        _conclusion = null;
        if (this.IsAlive()) conclusion?.Invoke();
    }

    /// <summary>Leaves first, so that whoever hears the answer may ask again at once.</summary>
    private void Answer(bool isTaken)
    {
        if (_isAnswered) return;
        _isAnswered = true;
        Leave();
        _request!.Callback?.Invoke(isTaken);
        if (_next != null) World.Frame.Post(ShowNext);
    }

    private void ShowNext()
    {
        if (!this.IsAlive() || !_isAnswered || _next is not { } next) return;
        if (ButtonsController.IsPaying)
        {
            World.Frame.Post(ShowNext);
            return;
        }
        _next = null;
        SetupContainer(next);
    }

    private void Leave()
    {
        if (IsShowing) Hide();
        else LeaveChain();
    }
}
