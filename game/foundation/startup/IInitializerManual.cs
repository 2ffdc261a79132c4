namespace Kestrum.Infrastructure.Application;

/// <summary>Started by hand, in an order that matters, in two rounds.</summary>
public interface IInitializerManual
{
    void Initialize();

    /// <summary>When everyone has had the first round.</summary>
    void OnInitialized() { }
}
