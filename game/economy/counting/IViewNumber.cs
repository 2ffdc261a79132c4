/// <summary>
/// Shows a number moving from start to end, as BouncedNumberText does by counting.
/// </summary>
public interface IViewNumber
{
    void SetNumber(PlaceValueNumberInt start, PlaceValueNumberInt end);

    void SetNumber(float start, float end, bool wholeNumbers);
}
