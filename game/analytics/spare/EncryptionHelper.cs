using System.Buffers.Binary;
using System.Security.Cryptography;

namespace Norvane.Corvell.Lunet;

/// <summary>The cipher that telemetry is expected in. It proves nothing about the sender, and is no substitute for https.</summary>
internal static class EncryptionHelper
{
    public const int BlockSize = 16;

    /// <summary>As long as the input; the key repeats.</summary>
    public static string Xor(string key, string input) => string.Concat(input.Select((letter, i) => (char)(letter ^ key[i % key.Length])));

    /// <summary>AES in counter mode. The same call deciphers.</summary>
    public static void AesCtrTransform(byte[] key, byte[] salt, Stream input, Stream output)
    {
        if (salt.Length != BlockSize) throw new ArgumentException($"Salt size must be same as block size (actual: {salt.Length}, expected: {BlockSize})");
        using var aes = Aes.Create();
        aes.Key = key;
        var counter = BinaryPrimitives.ReadUInt128BigEndian(salt);
        var block = new byte[BlockSize];
        var keyStream = new byte[BlockSize];
        while (input.ReadAtLeast(block, BlockSize, throwOnEndOfStream: false) is > 0 and var count)
        {
            BinaryPrimitives.WriteUInt128BigEndian(keyStream, counter++);
            aes.EncryptEcb(keyStream, keyStream, PaddingMode.None);
            for (var i = 0; i < count; i++) block[i] ^= keyStream[i];
            output.Write(block, 0, count);
        }
    }
}
