using System.Formats.Nrbf;

namespace Kestrum.Modules.Saves;

/// <summary>A number of any size is stored as an object of its own, with its decimal digits.</summary>
internal sealed class NumberShape : RecordShape<PlaceValueNumberInt>
{
    private const int MostDigits = 10_000; // to read more of them would take noticeable time

    private readonly RecordDefinition _definition;

    public NumberShape() => _definition = new(this, ["Value"], [RecordShape<string>.It]);

    public override bool IsInPlace => false;

    public override void Write(RecordWriter to, PlaceValueNumberInt value, int id)
    {
        to.WriteStart(_definition, id);
        to.Text(value.ToString());
    }

    public override object Read(RecordReader from, ClassRecord stored) =>
        stored.GetString("Value") is { Length: <= MostDigits } digits ? new PlaceValueNumberInt(digits)
            : throw new InvalidDataException("This is no number.");
}
