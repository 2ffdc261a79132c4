namespace GameModules.BreakableSystem;

/// <summary>What is written above a thing that is being hit. One is lent to each thing while there is something to tell.</summary>
public sealed class BreakableItemUI : Component
{
    private int _shown;

    public required BreakableItemProgressBar ProgressBar { get; init; }
    public required NeedLevelNotificationText NeedLevelNotification { get; init; }

    /// <summary>Nothing of it is seen any more.</summary>
    public event Action? OnHidden;

    /// <summary>A bar that comes up begins at the health before the blow, whatever it showed for its last borrower.</summary>
    public void ShowHealth(float before, float share)
    {
        if (ProgressBar.Show(Hidden))
        {
            _shown++;
            ProgressBar.Initialize(before);
        }
        ProgressBar.Fill(share);
    }

    public void ShowNeedLevel(int level)
    {
        NeedLevelNotification.SetRequiredLevel(level);
        if (NeedLevelNotification.Play(Hidden)) _shown++;
    }

    public void Hide() => ProgressBar.Hide();

    private void Hidden(IBreakableItemUI one)
    {
        if (--_shown == 0) OnHidden?.Invoke();
    }
}
