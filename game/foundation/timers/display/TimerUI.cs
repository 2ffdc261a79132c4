/*
 * Writes the time left on one timer into a text and keeps it current through the timer's events.
 * Init ties the view to a timer and draws at once; later events go through OnTime, which heeds
 * IsActive, to SetTimeText. Destruction unhooks the handlers.
 */
namespace Kestrum.Modules.TimersService;

/// <summary>Shows what is left of a timer.</summary>
public class TimerUI : Component
{
    private Timer? _currentTimer;

    public required Text TimerText { get; init; }

    /// <summary>What is hidden and shown, if it is more than this object.</summary>
    public SceneObject? Content { get; init; }

    public TimerFormater Format
    {
        get;
        set
        {
            field = value;
            // Redraws at once, without asking IsActive; before Init there is no time to draw.
            if (_currentTimer != null) SetTimeText(_currentTimer.RemainTime);
        }
    } = new(TimerFormat.Format_00_11_22);

    public string Prefix { get; init; } = "";
    public string Suffix { get; init; } = "";

    /// <summary>Stands there in place of a zero.</summary>
    public string ZeroText { get; init; } = "";

    /// <summary>Otherwise the text stays as it is, whatever the timer does.</summary>
    public bool IsActive { get; set; } = true;

    public void Init(Timer timer)
    {
        // Without this the former timer would go on writing here, and a second Init with the same
        // timer would hook the handlers twice.
        Leave();
        _currentTimer = timer;
        SetTimeText(timer.RemainTime);
        timer.OnStart += OnTime;
        timer.OnUpdate += OnTime;
        timer.OnComplete += OnComplete;
    }

    public void Show() => (Content ?? Object).Active = true;

    public void Hide() => (Content ?? Object).Active = false;

    public virtual void SetTimeText(TimeSpan time)
    {
        var left = time > TimeSpan.Zero ? time : TimeSpan.Zero;
        // ZeroText needs exactly zero after the clamp; with 0.4 seconds left the format is still
        // used.
        if (left == TimeSpan.Zero && ZeroText != "") SetCustomText(ZeroText);
        else TimerText.Write(Format.Word(left).Between(Prefix, Suffix));
    }

    public void SetCustomText(string text) => TimerText.Value = text;

    public void SetColor(Color color) => TimerText.Color = color;

    protected override void OnDestroyed() => Leave();

    private void Leave()
    {
        if (_currentTimer is not { } timer) return;
        timer.OnStart -= OnTime;
        timer.OnUpdate -= OnTime;
        timer.OnComplete -= OnComplete;
    }

    private void OnTime(Timer timer, TimeSpan left)
    {
        if (IsActive) SetTimeText(left);
    }

    /// <summary>
    /// Complete can be called while time is left, so zero is passed on instead.
    /// </summary>
    private void OnComplete(Timer timer, TimeSpan left) => OnTime(timer, TimeSpan.Zero);
}
