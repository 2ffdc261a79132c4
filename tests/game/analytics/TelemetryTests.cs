/*
 * Checks the telemetry's encryption, its requests and the ids of scene objects. Messages go to a
 * loopback server, and the test then plays the receiver: it derives the key from the message's
 * date and the shared key, and deciphers the data with the same Transform that is checked against
 * known values.
 */
using System.Text;
using System.Text.Json;
using Norvane.Corvell.Lunet;

public sealed class TelemetryTests
{
    private const string MadeUpKey = "sixteen letters!";

    /// <summary>The example of the standard for counter mode. Its counter carries from the last byte into the one before.</summary>
    [Fact]
    public void The_cipher_is_the_standard_one()
    {
        var key = Convert.FromHexString("2B7E151628AED2A6ABF7158809CF4F3C");
        var counter = Convert.FromHexString("F0F1F2F3F4F5F6F7F8F9FAFBFCFDFEFF");
        // The input of 24 bytes is one and a half blocks, so a partial last block is covered and
        // the output must be just as long.
        var enciphered = Transform(key, counter, Convert.FromHexString("6BC1BEE22E409F96E93D7E117393172AAE2D8A571E03AC9C"));
        Assert.Equal("874D6191B620E3261BEF6864990DB6CE9806F66B7970FDFF", Convert.ToHexString(enciphered));
        // The length of the counter is checked even when the input is empty.
        Assert.Contains("actual: 12, expected: 16", Assert.Throws<ArgumentException>(() => Transform(key, new byte[12], [])).Message);
    }

    [Fact]
    public void A_server_with_the_key_can_read_what_is_sent()
    {
        using var test = new TestWorld();
        using var server = new Loopback();
        using var door = new HttpDoor();
        var telemetry = new FerrowNetworkHelper(door, test.World);
        Await(telemetry.Post(server.Address, new Content(), MadeUpKey, timeout: 60));
        Await(telemetry.Get(server.Address + "/log/", new Content(), MadeUpKey, timeout: 60));
        Await(telemetry.Get(server.Address + "/log/", [new("a", "1 & 2"), new("b", "2")], timeout: 60));

        var message = JsonSerializer.Deserialize<FerrowNetworkMessage>(server.Requests[0].Body)!;
        var key = Encoding.ASCII.GetBytes(EncryptionHelper.Xor(message.date, MadeUpKey));
        // In counter mode deciphering is the same operation as enciphering.
        var plain = Transform(key, Convert.FromBase64String(message.iv), Convert.FromBase64String(message.data));
        Assert.Equal("""{"timestamp":1767254400}""", Encoding.UTF8.GetString(plain));
        Assert.Equal(("Thu, 01 Jan 2026 08:00:00 GMT", message.date), (message.date, server.Requests[0].Headers["date"]));
        // The slash after "log" is dropped, and the +, / and = of Base64 must arrive
        // percent-encoded, as the pattern allows none of them.
        Assert.Matches("^/log[?]iv=[A-Za-z0-9%]+&data=[A-Za-z0-9%]+$", server.Requests[1].Url);
        Assert.Equal("/log?a=1%20%26%202&b=2", server.Requests[2].Url);
        Assert.All(server.Requests, request => Assert.Equal("application/json", request.Headers["Content-Type"]));

        // A failed sending ends the loop as well and shows only in the assertions on what arrived.
        void Await(Task sending)
        {
            while (!sending.IsCompleted) test.Step();
        }
    }

    [Fact]
    public void A_path_id_reads_from_the_object_upwards()
    {
        var root = new SceneObject("root");
        var top = Enumerable.Range(0, 6).Select(_ => root.AddChild("top")).ToList()[5].AddChild("parent");
        // The indices are 2 for the child, 0 for its parent and 5 for the top. The root adds no
        // digit, and zeros on the left fill up to eight.
        Assert.Equal("00000205", ObjectHierarchy.GetPathId(Enumerable.Range(0, 3).Select(_ => top.AddChild("child")).ToList()[2]));
    }

    private static byte[] Transform(byte[] key, byte[] counter, byte[] input)
    {
        using var output = new MemoryStream();
        EncryptionHelper.AesCtrTransform(key, counter, new MemoryStream(input), output);
        return output.ToArray();
    }

    private sealed class Content : IFerrowNetworkMessageContent
    {
        public long timestamp { get; set; }
    }
}
