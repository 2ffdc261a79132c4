/// <summary>Nothing about the player leaves this computer, so everything is settled from the beginning. A card says what does.</summary>
internal sealed class LocalPrivacy(World world, Template? card) : IPrivacy
{
    private PrivacyCard? _card;

    public event Action? OnInitialized
    {
        add => value?.Invoke();
        remove { }
    }

    public void OpenPrivacyMenu()
    {
        if (card == null) return;
        if (_card == null)
        {
            _card = card.Copy(world.Container, world.Lasting).Get<PrivacyCard>();
            _card.Initialize();
        }
        _card.Show();
    }
}
