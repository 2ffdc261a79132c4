/*
 * Follows the TimerStruct messages that carry its own IdTimeText and turns them into text, colour
 * and animation. OnTime moves _state between Off, On and Red: the first message with time left
 * shows the countdown, less than five seconds make it red, and zero hides it. Initialize must run
 * after injection, because it subscribes, and before the text is painted, because it notes the
 * first colour.
 */
namespace GameCore;

/// <summary>Shows one countdown while it runs, and hurries the player in its last seconds.</summary>
public class TimerInUI : Component
{
    private const float LastSeconds = 5;

    private IMessagingClient? _messagingClient;
    private TimerState _state;
    private Color _startColor;

    public required string IdTimeText { get; init; }
    public required Text TimeText { get; init; }
    /// <summary>Stands there while the time stands still.</summary>
    public string HeldText { get; init; } = "";

    public required LoopScaleAnimation ScaleAnimation { get; init; }
    public required BounceNarrativeTween BounceNarrativeTween { get; init; }

    protected IMessagingClient? Messages => _messagingClient;

    public virtual void Initialize()
    {
        _startColor = TimeText.Style.Top;
        BounceNarrativeTween.Object.Active = false;
        Subscribe();
    }

    public virtual void Subscribe() => _messagingClient?.Subscribe<TimerStruct>(OnTime, SubscriptionType.Permanent);

    public virtual void Unsubscribe() => _messagingClient?.Unsubscribe<TimerStruct>(OnTime);

    public void Show() => BounceNarrativeTween.Show();

    public void Hide() => BounceNarrativeTween.Hide();

    protected override void OnDestroyed() => Unsubscribe();

    [Inject]
    private void Construct(IMessagingClient messagingClient) => _messagingClient = messagingClient;

    private void OnTime(TimerStruct message)
    {
        if (message.IdTimeText != IdTimeText) return;
        if (message.TimeLeft <= 0)
        {
            if (_state == TimerState.Off) return;
            _state = TimerState.Off;
            ScaleAnimation.StopAnimation();
            Hide();
            return;
        }
        // The branches exclude one another, so a countdown that begins at 4 seconds appears in its
        // first colour and turns red with the next message that is not held.
        if (_state == TimerState.Off)
        {
            // A countdown that ended in Red has left its letters red, so the next one takes the
            // first colour back.
            Paint(_startColor);
            _state = TimerState.On;
            Show();
        }
        else if (message.IsHeld && _state == TimerState.Red) CalmDown();
        else if (!message.IsHeld && message.TimeLeft < LastSeconds && _state == TimerState.On)
        {
            _state = TimerState.Red;
            ScaleAnimation.PlayAnimation();
            Paint(new(1, 0, 0));
        }
        if (message.IsHeld) TimeText.Value = HeldText;
        else TimeText.WriteTime(message.TimeLeft);
    }

    /// <summary>
    /// Falling back to On lets the same countdown turn red again: held at 3 seconds it is calm, and
    /// the next running message at 3 makes it red.
    /// </summary>
    private void CalmDown()
    {
        _state = TimerState.On;
        ScaleAnimation.StopAnimation();
        Paint(_startColor);
    }

    /// <summary>In place of the letters' own colour, which is dark and would make any other one as dark.</summary>
    private void Paint(Color color) => TimeText.Style = TimeText.Style.In(color);
}
