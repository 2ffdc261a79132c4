namespace Kestrum.Infrastructure.Application;

/// <summary>Brings records that were lost up to what the others prove, so that no lost file keeps the story from going on.</summary>
public interface IProgressFloor
{
    /// <summary>Once at a start: after the services have loaded their records, before the first scene.</summary>
    void Raise();
}
