namespace Brisko.PrivacyAPI.Dto;

/// <summary>What the player has answered when he was asked for his consent.</summary>
public record CmpResultBaseDto : BaseAgeGateInfoDto
{
    public CmpResultEnumDto CmpResult { get; set; }
}

public sealed record CmpResurfaceResultDto : CmpResultBaseDto;

public sealed record CmpManualResultDto : CmpResultBaseDto;

public sealed record AgeGateCmpResultDto : CmpResultBaseDto;

public enum CmpResultEnumDto { AcceptAll = 1, DenyAll = 2, Custom = 3 }
