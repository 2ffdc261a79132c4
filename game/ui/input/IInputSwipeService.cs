namespace Kestrum.Core.Input;

internal interface IInputSwipeService
{
    /// <summary>At every release, also after a mere tap.</summary>
    event Action<SwipeData>? OnSwipe;
}
