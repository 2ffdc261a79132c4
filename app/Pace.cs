/// <summary>
/// Keeps the game from drawing more pictures than the screen shows. Where the driver waits for the screen there is nothing left to do;
/// so it only steps in when frames run ahead by a good part of one, or it could make the driver miss its moment.
/// </summary>
public sealed class Pace
{
    private const double Ahead = 0.25; // of a frame

    private double _due;

    /// <summary>How many seconds to wait now that a frame is over.</summary>
    /// <param name="now">In seconds, from any moment on.</param>
    /// <param name="rate">Pictures a second that the screen shows.</param>
    public double After(double now, float rate)
    {
        var frame = 1 / rate;
        _due = Math.Max(_due + frame, now); // a slow frame is not made up for
        return _due - now > frame * Ahead ? _due - now : 0;
    }
}
