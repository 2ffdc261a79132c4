namespace Engine;

/// <summary>Takes the keyboard after a click, until another thing is clicked.</summary>
public interface IKeyTarget : IPointerTarget
{
    /// <summary>Whether it has a use for that. Otherwise the key does what it does elsewhere.</summary>
    bool Key(InputEvent input);

    void KeysCame();

    void KeysLeft();
}
