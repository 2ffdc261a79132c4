/// <summary>Asks something that has two answers, and only the first press counts.</summary>
public class QuestionCard : Component, IQuestionCard
{
    private bool _hasEnded;

    public required BaseButtonUI YesButton { get; init; }
    public required BaseButtonUI NoButton { get; init; }

    public event Action<bool>? OnEnded;

    protected override void OnCreated()
    {
        YesButton.OnClicked += () => End(isYes: true);
        NoButton.OnClicked += () => End(isYes: false);
    }

    private void End(bool isYes)
    {
        if (_hasEnded) return;
        _hasEnded = true;
        OnEnded?.Invoke(isYes);
    }
}
