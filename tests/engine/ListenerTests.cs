/// <summary>
/// Checks that a call over Listeners goes to those who were listening when it began, even if they
/// are removed or added meanwhile, and that an error does not spoil later calls.
/// </summary>
public class ListenerTests
{
    private readonly Listeners<Action> _listeners = new();
    private string _heard = "";

    [Fact]
    public void A_call_reaches_those_who_listened_when_it_began_also_inside_another_and_after_an_error()
    {
        Action second = () => _heard += "b", late = () => _heard += "c", broken = () => throw new InvalidOperationException();
        _listeners.Add(First);
        _listeners.Add(second);
        Call();
        // First writes a, its inner call reaches only late for c, and the outer one still reaches
        // second for b.
        Assert.Equal("acb", _heard);

        _listeners.Add(broken);
        Assert.Throws<InvalidOperationException>(Call);
        _listeners.Remove(broken);
        Call();
        Assert.Equal("acbcc", _heard);

        void First()
        {
            _heard += "a";
            _listeners.Remove(First);
            _listeners.Remove(second);
            _listeners.Add(late);
            Call();
        }
    }

    private void Call()
    {
        foreach (var listener in _listeners) listener();
    }
}
