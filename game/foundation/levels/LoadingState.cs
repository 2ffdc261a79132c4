/// <summary>
/// How far SceneLoader.LoadScene has come; None holds only before its first run.
/// </summary>
public enum LoadingState { None, Loading, Loaded, FullLoaded }
