namespace Engine;

/// <summary>Takes the keyboard after a click, until another thing is clicked.</summary>
public interface IKeyTarget : IPointerTarget
{
    void Key(InputEvent input);

    void KeysCame();

    void KeysLeft();
}
