/*
 * Holds a tree of pages that starts at MainPage. A page leads on through the Target of each of its
 * menus or through its own TargetPage, and a target can carry a further page. A null target or
 * page ends the branch, so a walk through the tree must check for it.
 */
namespace Brisko.PrivacyAPI.Dto;

/// <summary>The pages that lead a player to his request.</summary>
internal sealed record DataRequestTextsDto : ApiResultDto
{
    public DataRequestPageDto? MainPage { get; set; }
}

internal sealed record DataRequestPageDto
{
    public DataRequestTypeDto PageType { get; set; }
    public List<DataRequestMenuDto> Menus { get; set; } = [];
    public string Title { get; set; } = "";
    public string Content { get; set; } = "";
    public string BottomWarningText { get; set; } = "";
    public string ConfirmText { get; set; } = "";
    public bool ShowConfirmAsWarning { get; set; }
    public string BackText { get; set; } = "";
    public DataRequestTargetActionDto? TargetPage { get; set; }
}

internal sealed record DataRequestMenuDto
{
    public string Text { get; set; } = "";
    public DataRequestTargetActionDto? Target { get; set; }
}

internal sealed record DataRequestTargetActionDto
{
    /// <summary>
    /// Tells which kind of target this is; Url and Page both exist whatever the type, as an empty
    /// text and null until they are set.
    /// </summary>
    public DataRequestTargetTypeDto Type { get; set; }
    public string Url { get; set; } = "";
    public DataRequestPageDto? Page { get; set; }
}

internal enum DataRequestTargetTypeDto { None = 0, Url = 1, Page = 2, LegalPopup = 3 }
