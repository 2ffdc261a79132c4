/// <summary>Nothing leaves this computer, so everything is settled from the beginning.</summary>
public sealed class LocalPrivacy : IPrivacy
{
    public event Action? OnInitialized
    {
        add => value?.Invoke();
        remove { }
    }
}
