namespace Content.Scenes;

/// <summary>One feature of a scene. A part is built anew at each visit, and remembers nothing of the last one.</summary>
internal interface IScenePart
{
    void Build(SceneInMaking scene);
}
