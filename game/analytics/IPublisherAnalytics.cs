namespace FableroSpace;

/// <summary>What a publisher wants to hear besides the reports.</summary>
public interface IPublisherAnalytics
{
    void ProgressionStart(int levelNumber);

    void ProgressionComplete(int levelNumber);

    /// <param name="eventValues">Whole numbers and texts.</param>
    void CustomEvent(string eventName, OrderedDictionary<string, object> eventValues);
}
