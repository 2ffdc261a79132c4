namespace Engine;

/// <summary>
/// Several contexts draw at once, but a driver without a card has each of them look through the work lists of all, whenever it takes a texture
/// or writes one, and nothing keeps another from beginning or giving back its list meanwhile. So whoever does any of that has the driver for
/// himself: the main context for as long as others draw, but when it lends it, and each of the others for a moment, when it begins a piece or
/// takes another program. In between it only draws triangles, which looks through nothing, and finds all textures on its list already.
/// </summary>
internal sealed class DriverTurn
{
    private readonly Lock _one = new();

    /// <summary>For a few calls.</summary>
    public Lock.Scope Take() => _one.EnterScope();

    /// <summary>Others begin to draw. The main context has the driver until <see cref="End"/>.</summary>
    public void Begin()
    {
        if (!_one.IsHeldByCurrentThread) _one.Enter(); // or something went wrong since
    }

    public void End()
    {
        if (_one.IsHeldByCurrentThread) _one.Exit();
    }

    /// <summary>While the main context waits or thinks, and tells the driver nothing, others may have it.</summary>
    public Loan Lend() => new(_one);

    public readonly ref struct Loan
    {
        private readonly Lock? _one;

        public Loan(Lock one)
        {
            if (!one.IsHeldByCurrentThread) return; // nobody else draws
            _one = one;
            one.Exit();
        }

        public void Dispose() => _one?.Enter();
    }
}
