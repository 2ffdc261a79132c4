/*
 * Checks that Switches sets the graphics state fully for each pass and never sends a value that is
 * already set. The GL functions are replaced by delegates that write into a dictionary, which
 * plays the card. The test goes through every pair of passes and compares that dictionary.
 */
using System.Reflection;
using System.Runtime.InteropServices;

public sealed class SwitchesTests
{
    private delegate void One(int what);
    private delegate void Four(int a, int b, int c, int d);

    [Fact]
    public void However_a_pass_draws_nothing_is_left_of_the_one_before_and_nothing_is_said_twice()
    {
        Dictionary<string, object> card = []; // what is set there
        var calls = 0;
        Dictionary<string, Delegate> heard = new()
        {
            ["glEnable"] = new One(what => Hear($"{what}", true)),
            ["glDisable"] = new One(what => Hear($"{what}", false)),
            ["glCullFace"] = new One(side => Hear("side", side)),
            ["glDepthFunc"] = new One(nearness => Hear("nearness", nearness)),
            ["glDepthMask"] = new One(covers => Hear("covers", (byte)covers)),
            ["glColorMask"] = new Four((red, _, _, opacity) => Hear("colors", ((byte)red, (byte)opacity))),
            ["glBlendFuncSeparate"] = new Four((of, rest, _, _) => Hear("mix", (of, rest))),
        };
        var switches = new Switches(SilentGl.Open(heard: name => heard.TryGetValue(name, out var one) ? Marshal.GetFunctionPointerForDelegate(one) : 0));
        // Read by reflection, so a Manner added as a public static field is tested without a
        // change here.
        Manner[] all = [.. typeof(Manner).GetFields(BindingFlags.Public | BindingFlags.Static).Select(static one => (Manner)one.GetValue(null)!)];
        foreach (var one in all) switches.Begin(one); // each has been said once
        foreach (var pass in all)
        {
            var alone = After(all[0], pass);
            foreach (var before in all) Assert.Equal(alone, After(before, pass));
            // The pass is already set at this point, so beginning it again may not call the card
            // at all.
            calls = 0;
            switches.Begin(pass);
            Assert.Equal(0, calls);
        }
        // The card holds bare function pointers, which do not keep their delegates from being
        // collected.
        GC.KeepAlive(heard);

        Dictionary<string, object> After(in Manner before, in Manner pass)
        {
            switches.Begin(before);
            switches.Begin(pass);
            // A copy, because the card goes on changing with the next pass.
            return new(card);
        }

        void Hear(string what, object value)
        {
            calls++;
            // Fails as soon as a value is sent that the card already has.
            Assert.False(card.TryGetValue(what, out var known) && known.Equals(value), what);
            card[what] = value;
        }
    }
}
