namespace Kestrum.Modules.Saves;

/// <summary>What compares the keys of a dictionary: a class name and nothing else.</summary>
internal sealed class ComparerShape<TKey> : RecordShape<EqualityComparer<TKey>>
{
    private readonly RecordDefinition _definition;

    public ComparerShape() : base(StoredNames.OfComparer(typeof(TKey))) => _definition = new(this, [], []);

    public override void Write(RecordWriter to, EqualityComparer<TKey> value, int id) => to.WriteStart(_definition, id);
}
