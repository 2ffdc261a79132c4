/*
 * Builds the coloured mesh of a saddle or an accessory. Lay looks up the row of the piece, walks
 * through the corners of the skin's triangles in order, and makes a vertex the first time it meets
 * a point with a given material; later corners reuse its number. Saddles reads the same table for
 * the ids that begin with "saddle".
 */
namespace Content.Art.Horses;

/// <summary>What saddles and accessories are coloured with: a row for each piece, a column for each of its materials.</summary>
public static class GearColors
{
    /// <summary>
    /// Lay finds the column as part minus Part.Leather, so the columns must keep the order of the
    /// Part values from Leather on.
    /// </summary>
    private static readonly (string Id, uint[] Colors)[] Rows =
    [
        // leather, seat, cloth, trim, metal
        ("saddle_white", [0xE9DCCB, 0xF3EADD, 0xE8A79A, 0xC9A27E, 0xD9B25F]),
        ("saddle_brown", [0x7A4A33, 0x935C3F, 0xE9D3A8, 0x5C3A2C, 0xD0A455]),
        ("saddle_black", [0x3A353C, 0x4A444D, 0xB9B3BC, 0x2C282E, 0xC9CCD2]),
        ("saddle_blue", [0x4C6FA0, 0x6389BA, 0xDCE8F0, 0x3B5680, 0xD9D3C0]),
        ("saddle_red", [0xA8463E, 0xC25A4E, 0xF4DDB8, 0x7E322E, 0xE0B65E]),
        ("saddle_gold", [0xD9A33C, 0xF0C763, 0x7C4A78, 0xB97F2C, 0xFFF0B8]),
        ("acc_flower", [0, 0, 0xFFF1EE, 0, 0xF2B93B]),
        ("acc_feather", [0, 0, 0x5FA8B8, 0, 0xE8C15A]),
        ("acc_ribbon", [0, 0, 0xE0707C, 0xC2505F, 0]),
        ("acc_bells", [0, 0, 0xB8433F, 0, 0xE8B84A]),
        ("acc_horn", [0, 0, 0, 0, 0xF3DFAE]),
        ("acc_crown", [0, 0, 0xD0506A, 0, 0xEDBB45]),
        ("acc_wings", [0, 0xE6DDEB, 0xF7F1F4, 0, 0]),
    ];

    public static IEnumerable<string> Saddles => Rows.Select(row => row.Id).Where(id => id.StartsWith("saddle"));

    /// <summary>Gives each triangle its colour from the piece's row. What hangs on one bone alone follows no others.</summary>
    public static Mesh Lay(Skin skin, string id, bool followsBones)
    {
        // The id must be in Rows: for any other, Find returns a default row whose Colors is null.
        var colors = Array.Find(Rows, row => row.Id == id).Colors;
        var vertices = new List<Vertex>();
        // A point where two materials meet becomes one vertex for each, or their colours would run
        // into each other.
        var names = new Dictionary<(int, Part), ushort>();
        var indices = new List<ushort>();
        for (var i = 0; i < skin.Triangles.Count; i++)
        {
            var point = skin.Triangles[i];
            // A triangle has three entries in Triangles but one in Parts, so entries 3, 4 and 5
            // all read part 1.
            var part = skin.Parts[i / 3];
            if (!names.TryGetValue((point, part), out var name))
            {
                // Indices have 16 bits; checked throws once a number passes 65535, where a plain
                // cast would start again at 0.
                names[(point, part)] = name = checked((ushort)vertices.Count);
                vertices.Add(new()
                {
                    Position = skin.Points[point], Normal = Vertex.Pack(skin.Normals[point], skin.Open[point]),
                    Color = Palette.Fixed(colors[part - Part.Leather]), Skin = followsBones ? skin.Weights[point] : 0,
                });
            }
            indices.Add(name);
        }
        return new([.. vertices], [.. indices], id);
    }
}
