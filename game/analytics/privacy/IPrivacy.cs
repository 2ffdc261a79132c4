/// <summary>Asks the player what may be known about him.</summary>
public interface IPrivacy
{
    /// <summary>It is settled. Who subscribes afterwards is called at once, inside the subscription.</summary>
    event Action? OnInitialized;

    /// <summary>Lets him read about it at any time.</summary>
    void OpenPrivacyMenu();
}
