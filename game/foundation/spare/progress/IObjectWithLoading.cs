namespace GameModules.Core.ProgressService;

/// <summary>Has to load before it can be used.</summary>
internal interface IObjectWithLoading
{
    ProgressOperationWithExecute Loading { get; }

    void Initialize();
}
