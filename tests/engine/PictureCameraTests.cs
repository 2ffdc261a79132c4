using System.Runtime.InteropServices;

/// <summary>On a card that answers at once and shows nothing.</summary>
public sealed class PictureCameraTests
{
    private delegate uint Make();
    private delegate void Take(int what);
    private delegate void DrawMany(int form, int first, int count, int times);

    /// <summary>Hearts and foam turn to the camera, and a picture is drawn upside down: whoever leaves out the backs of things may leave out these.</summary>
    [Fact]
    public void A_picture_of_one_thing_shows_its_effects()
    {
        const int Backs = 0x0B44;
        var (made, current, hidesBacks, shown) = (0u, 0, false, 0);
        Dictionary<string, Delegate> heard = new()
        {
            ["glCreateProgram"] = new Make(() => ++made),
            ["glUseProgram"] = new Take(program => current = program),
            ["glEnable"] = new Take(what => hidesBacks |= what == Backs),
            ["glDisable"] = new Take(what => hidesBacks &= what != Backs),
        };
        var graphics = new Graphics(SilentGl.Open(heard: name => heard.TryGetValue(name, out var one) ? Marshal.GetFunctionPointerForDelegate(one) : 0));
        heard["glDrawArraysInstanced"] = new DrawMany((_, _, _, _) =>
        {
            if (!hidesBacks && graphics.Programs[(uint)current].StartsWith("particle.glsl")) shown++;
        });
        using var test = new TestWorld();
        new Renderer(graphics).PaintFor(test.World);
        var axe = test.Put(new ParticleEmitter(new() { Rate = 50, Loops = true, Most = 20 }));
        var camera = new PictureCamera(64, 64) { Subject = axe };
        test.Put(camera).Place(new(0, 0, -3), Quaternion.Identity);
        test.Run(0.5f);
        camera.Draw();
        Assert.Equal(1, shown);
        GC.KeepAlive(heard);
    }
}
