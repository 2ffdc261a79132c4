namespace GameModules.LevelUpService;

public sealed class StarServiceInstaller : IInstaller
{
    /// <summary>An <see cref="IncomePoolableParticle"/> that lets out nothing by itself.</summary>
    public required Template StarParticle { get; init; }

    public void Install(Container container) => container.Bind<IStarService, StarService>().With(StarParticle);
}
