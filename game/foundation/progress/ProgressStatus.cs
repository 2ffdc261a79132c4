namespace GameModules.Core.ProgressService;

public enum ProgressStatus { None, Await, Success, Failed }
