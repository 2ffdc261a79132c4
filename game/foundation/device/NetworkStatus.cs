/// <summary>
/// Names the two connection states; the default value 0 is neither.
/// </summary>
public enum NetworkStatus { Connected = 1, NoInternet = 2 }
