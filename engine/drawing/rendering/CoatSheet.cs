using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>All pictures that materials wear, as layers of one texture, so that figures in any coats are drawn in one call.</summary>
internal sealed unsafe class CoatSheet(Graphics graphics)
{
    private const int Size = 512;

    private readonly List<Picture> _layers = [];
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

    /// <summary>Sends the pictures that came since the last time, and binds the texture to the active unit.</summary>
    public void Bind()
    {
        if (_layers.Count > _room || _texture == 0) Grow();
        _gl.BindTexture(TextureTarget.Texture2DArray, _texture);
        if (_uploaded == _layers.Count) return;
        for (; _uploaded < _layers.Count; _uploaded++)
            fixed (byte* pixels = _layers[_uploaded].Pixels)
                _gl.TexSubImage3D(TextureTarget.Texture2DArray, 0, 0, 0, _uploaded, Size, Size, 1, PixelFormat.Rgba, PixelType.UnsignedByte, pixels);
        _gl.GenerateMipmap(TextureTarget.Texture2DArray);
    }

    public int Layer(Picture? picture)
    {
        if (picture == null) return -1;
        var layer = _layers.IndexOf(picture);
        if (layer >= 0) return layer;
        if (picture.Width != Size || picture.Height != Size) throw new ArgumentException($"What a material wears is {Size} pixels wide and high, not {picture.Width}x{picture.Height}.");
        _layers.Add(picture);
        return _layers.Count - 1;
    }

    private void Grow()
    {
        if (_texture != 0) _gl.DeleteTexture(_texture);
        _room = Math.Max(4, (int)BitOperations.RoundUpToPowerOf2((uint)_layers.Count));
        _uploaded = 0;
        _gl.BindTexture(TextureTarget.Texture2DArray, _texture = _gl.GenTexture());
        _gl.TexImage3D(TextureTarget.Texture2DArray, 0, InternalFormat.Rgba8, Size, Size, (uint)_room, 0, PixelFormat.Rgba, PixelType.UnsignedByte, null);
        _gl.TexParameter(TextureTarget.Texture2DArray, TextureParameterName.TextureMinFilter, (int)GLEnum.LinearMipmapLinear);
        _gl.TexParameter(TextureTarget.Texture2DArray, TextureParameterName.TextureMagFilter, (int)GLEnum.Linear);
    }
}
