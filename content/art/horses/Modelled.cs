namespace Content.Art.Horses;

/// <summary>A horse fresh from the clay, with its skin laid flat for painting. It takes a while, and only those who have no kept copy need it.</summary>
internal sealed class Modelled
{
    private readonly Clay _clay = Body.Sculpt();
    private readonly Sheet _sheet = new();
    private readonly Mesh _body, _hair;

    public Modelled()
    {
        var hair = Hair.Sculpt();
        Skin? body = null, mane = null;
        Parallel.Invoke(() => body = Body.Skin(_clay, hair), () => mane = new Skin().Add(hair, 0.019f, 1600, null, _clay));
        _body = _sheet.Lay(body!, "Body");
        _hair = _sheet.Lay(mane!, "Hair");
        _sheet.Finish(hair);
    }

    /// <summary>Body, hair, all saddles and all accessories.</summary>
    public Mesh[] Meshes()
    {
        var saddle = Tack.Saddle(_clay);
        return
        [
            _body, _hair, .. GearColors.Saddles.Select(id => GearColors.Lay(saddle, id, followsBones: true)),
            .. Accessories.All.Select(one => GearColors.Lay(one.Value(_clay), one.Key, followsBones: false)),
        ];
    }

    public byte[] Paint(string id) => Coats.All.TryGetValue(id, out var coat) ? Coats.Make(coat, _sheet.Texels) : Patterns.All[id](_sheet.Texels);
}
