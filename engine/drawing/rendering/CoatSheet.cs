using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>All pictures that materials wear, as layers of one texture, so that figures in any coats are drawn in one call.</summary>
internal sealed class CoatSheet(Graphics graphics)
{
    private const int Size = 512;

    private readonly List<Picture> _layers = [];
    private readonly Queue<Picture> _expected = new();
    private readonly GL _gl = graphics.Gl;
    private uint _texture;
    private int _uploaded, _room;

    /// <summary>Writes a material's values for the shader: colours and numbers as they are, pictures as their layer.</summary>
    public void Write(Material material, Span<Vector4> line)
    {
        for (var value = MaterialValue.PatternTex; value <= MaterialValue.MainTex_ST; value++)
            line[(int)value] = value is MaterialValue.PatternTex or MaterialValue.Coat1Tex or MaterialValue.Coat2Tex or MaterialValue.Noise1Tex
                or MaterialValue.Noise2Tex or MaterialValue.Noise1SubTex or MaterialValue.Noise2SubTex
                ? new(Layer(material.PictureOf(value)), 0, 0, 0) : material[value];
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
        if (picture == null) return -1;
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
        _room = Math.Max(4, (int)BitOperations.RoundUpToPowerOf2((uint)(_layers.Count + _expected.Count)));
        _texture = TextureLayers.Make(_gl, Size, _room);
        _uploaded = 0;
    }
}
