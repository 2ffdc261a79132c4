/*
 * Checks the bands' pieces by counting and by playing them. A repertoire gives the pieces and
 * their notes, Programme keeps how many were heard, and Band fills stereo blocks from both. A band
 * is started with Begin and then asked with Play for one block after another.
 */
using Content.Sounds;

public class MusicTests
{
    [Theory, InlineData("ranch", 15), InlineData("forest", 8), InlineData("stables", 8), InlineData("garden", 8), InlineData("party", 3)]
    public void No_piece_returns_for_a_long_time_and_each_has_its_turn(string band, int minutes)
    {
        var repertoire = Pieces.All[band]();
        var pieces = repertoire.Pieces.Length;
        // Verse lengths are in samples, so their sum over Rate is seconds; as a double it keeps
        // its fraction.
        var seconds = repertoire.Pieces.Sum(piece => piece.Sum(verse => (double)verse.Length)) / SoundClip.Rate;
        Assert.True(seconds + repertoire.Quiet * (pieces / Band.PiecesInARow) >= 60 * minutes, $"after {seconds} s of music");
        // Turns come in rounds as long as the repertoire: with 4 pieces, turns 0 to 3 and turns 4
        // to 7 must each hold four different ones.
        for (var round = 0; round < pieces; round++)
            Assert.Equal(pieces, Enumerable.Range(round * pieces, pieces).Select(heard => Programme.PieceAt(heard, pieces)).Distinct().Count());
    }

    [Fact]
    public void Who_only_looks_in_hears_the_same_piece_when_he_stays()
    {
        var repertoire = Pieces.All["party"]();
        var programme = new Programme();
        var band = new Band(repertoire, repertoire.MakeNotes(), programme);
        // Five seconds are too short for the piece to count as heard; the 30 s after a new Begin
        // count it once.
        Listen(5);
        Assert.Equal(0, programme.Heard);
        Listen(30);
        Assert.Equal(1, programme.Heard);

        void Listen(int seconds)
        {
            var block = new float[2 * Mixer.Block];
            band.Begin();
            for (var heard = 0; heard < seconds * SoundClip.Rate; heard += Mixer.Block) band.Play(block);
        }
    }

    [Fact]
    public void One_guitar_is_heard_as_well_as_the_whole_band_and_neither_leaves_garbage()
    {
        var repertoire = Pieces.All["ranch"]();
        var notes = repertoire.MakeNotes();
        Assert.All([0, 0.3f, 1], awake =>
        {
            var band = new Band(repertoire, notes, new Programme { Awake = awake });
            var meter = new LoudnessMeter();
            var block = new float[2 * Mixer.Block];
            band.Begin();
            Assert.Equal(0, Garbage.Of(() => Listen(1000)));
            band.Begin();
            for (var blocks = 0; blocks < 6000; blocks++)
            {
                band.Play(block);
                meter.Add(block);
            }
            Assert.InRange(meter.Loudness, -21, -18);

            void Listen(int blocks)
            {
                for (; blocks > 0; blocks--) band.Play(block);
            }
        });
    }
}
