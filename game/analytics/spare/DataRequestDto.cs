namespace Brisko.PrivacyAPI.Dto;

/// <summary>A player asks for a copy of what is known about him, or for its deletion.</summary>
internal sealed record DataRequestDto
{
    public string BundleId { get; set; } = "";
    public string StoreId { get; set; } = "";
    public string Platform { get; set; } = "";
    public DataRequestTypeDto DataRequestType { get; set; }
    public Dictionary<string, string> RequestData { get; set; } = [];
}

internal sealed record DataRequestResultDto : ApiResultDto
{
    public string Id { get; set; } = "";
    public DataRequestPageDto? DataRequestResponsePage { get; set; }
    public DataRequestPageDto? OnLaunchDeletionRequestedPage { get; set; }
}

internal enum DataRequestTypeDto { None = 0, DataCopy = 1, DataDeletion = 2, OnLaunchDeletionRequested = 4, Menu = 8 }
