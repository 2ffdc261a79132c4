/*
 * Rehearses the first use of all programs on a graphics library faked by a handful of delegates,
 * then looks for programs that were made but not drawn with. The delegates share the number of the
 * current program: glUseProgram sets it, and each of the four draw calls adds it to the used set.
 * What is left over must be exactly the two expected names, apart from those listed in Others.
 */
using System.Runtime.InteropServices;

/// <summary>On a card that answers at once and shows nothing.</summary>
public sealed class FirstUseTests
{
    /// <summary>
    /// Named delegate types are needed because Marshal.GetFunctionPointerForDelegate refuses
    /// generic ones such as Func or Action.
    /// </summary>
    private delegate uint Make();
    private delegate void Name(int count, out uint first);
    private delegate void Use(uint program);
    private delegate void Draw(int form, int first, int count);
    private delegate void DrawMany(int form, int first, int count, int times);
    private delegate void DrawCorners(int form, int count, int type, nint from, int times, int first);
    private delegate void DrawMedley(int form, nint counts, int type, nint from, int times, nint first);

    // What every land shows in its first picture, and what only a measurement looks at.
    private static readonly string[] Others = ["ground.glsl", "begin.glsl", "splash.glsl", "world.glsl HEIGHTS", "shades.glsl", "sheet.glsl"];

    [Fact]
    public void Where_the_processor_draws_no_program_is_left_for_the_player_to_wait_for()
    {
        // Counting up before handing out makes the first number 1, as 0 means no program in
        // OpenGL.
        var (made, textures, current) = (0u, 0u, 0u);
        HashSet<uint> used = [];
        Dictionary<string, Delegate> heard = new()
        {
            ["glCreateProgram"] = new Make(() => ++made),
            ["glGenTextures"] = new Name((int _, out uint texture) => texture = ++textures),
            ["glUseProgram"] = new Use(program => current = program),
            ["glDrawArrays"] = new Draw((_, _, _) => used.Add(current)),
            ["glDrawArraysInstanced"] = new DrawMany((_, _, _, _) => used.Add(current)),
            ["glDrawElementsInstancedBaseVertex"] = new DrawCorners((_, _, _, _, _, _) => used.Add(current)),
            ["glMultiDrawElementsBaseVertex"] = new DrawMedley((_, _, _, _, _, _) => used.Add(current)),
        };
        var graphics = new Graphics(SilentGl.Open(isProcessor: true, Answer));
        using var test = new TestWorld();
        FirstUse.Rehearse(new(graphics), new(graphics), test.World);
        var left = graphics.Programs.Where(one => !used.Contains(one.Key)).Select(one => one.Value);
        // Only a card lights things at once and draws the sky by itself.
        Assert.Equal(["sky.glsl", "world.glsl"], left.Where(static name => !Others.Any(name.StartsWith)));
        // A function pointer does not keep its delegate alive, so the dictionary has to stay
        // reachable until the last draw.
        GC.KeepAlive(heard);

        nint Answer(string name) => heard.TryGetValue(name, out var one) ? Marshal.GetFunctionPointerForDelegate(one) : 0;
    }
}
