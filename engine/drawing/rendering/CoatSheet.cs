using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>All pictures that materials wear, as layers of one texture, so that figures in any coats are drawn in one call.</summary>
internal sealed class CoatSheet(Graphics graphics)
{
    public const int Texels = 9; // of a material
    private const int Size = 512, None = -1;
    private const int FirstRoom = 32; // for all that a horse may wear: with each growth the card gets all of them anew

    private readonly List<Picture> _layers = [];
    private readonly Queue<Picture> _expected = new();
    private readonly GL _gl = graphics.Gl;
    private uint _texture;
    private int _uploaded, _room;

    /// <summary>Writes a material for the shader, in as few texels as it takes: each of them is looked up for every pixel.</summary>
    public void Write(Material material, Span<Vector4> line)
    {
        line[0] = material[MaterialValue.MainTex_ST];
        line[1] = new(Seen(MaterialValue.PatternTex), Seen(MaterialValue.Coat1Tex), Seen(MaterialValue.Coat2Tex), Noise(MaterialValue.Noise1Tex));
        line[2] = new(Second(MaterialValue.Noise1SubTex), Noise(MaterialValue.Noise2Tex), Second(MaterialValue.Noise2SubTex), 0);
        line[3] = Coat(MaterialValue.Coat1Tex);
        line[4] = Coat(MaterialValue.Coat2Tex);
        line[5] = Painted(MaterialValue.Noise1Tex);
        line[6] = Drift(MaterialValue.Noise1SubTex);
        line[7] = Painted(MaterialValue.Noise2Tex);
        line[8] = Drift(MaterialValue.Noise2SubTex);

        int Seen(MaterialValue picture) => Layer(material.PictureOf(picture));
        int Noise(MaterialValue noise) => material[noise + 2].X == 0 ? None : Seen(noise);
        int Second(MaterialValue noise) => material[noise + 1] is { X: 0, Y: 0 } ? None : Seen(noise);
        Vector4 Coat(MaterialValue coat) => (material[coat + 2] * material[coat + 3].X) with { W = material[coat + 1].X }; // the light along its edge
        Vector4 Painted(MaterialValue noise) => material[noise + 1] with { W = material[noise + 2].X };
        Vector4 Drift(MaterialValue noise) => new(material[noise + 1].AsVector2(), material[noise + 2].X, material[noise + 2].Y);
    }

    /// <summary>They are sent one with each frame, so that neither the start nor the first sight of them has to wait.</summary>
    public void Expect(IEnumerable<Picture> pictures)
    {
        foreach (var picture in pictures.Except(_layers).Except(_expected).ToArray()) _expected.Enqueue(picture);
    }

    /// <summary>Sends the pictures that came since the last time, and binds the texture to the active unit.</summary>
    public void Bind()
    {
        if (_expected.TryDequeue(out var next)) Layer(next);
        if (_layers.Count > _room || _texture == 0) Grow();
        _gl.BindTexture(TextureTarget.Texture2DArray, _texture);
        for (; _uploaded < _layers.Count; _uploaded++) TextureLayers.Fill(_gl, _uploaded, _layers[_uploaded]);
    }

    public int Layer(Picture? picture)
    {
        if (picture == null) return None;
        var layer = _layers.IndexOf(picture);
        if (layer >= 0) return layer;
        if (picture.Width != Size || picture.Height != Size)
            throw new ArgumentException($"What a material wears is {Size} pixels wide and high, not {picture.Width}x{picture.Height}.");
        _layers.Add(picture);
        return _layers.Count - 1;
    }

    private void Grow()
    {
        if (_texture != 0) _gl.DeleteTexture(_texture);
        _room = Math.Max(FirstRoom, (int)BitOperations.RoundUpToPowerOf2((uint)_layers.Count));
        _texture = TextureLayers.Make(_gl, Size, _room);
        _uploaded = 0;
    }
}
