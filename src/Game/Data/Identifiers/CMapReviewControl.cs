namespace Game.Data.Identifiers;

/// <summary>What a player can do about the review of an own map.</summary>
public enum CMapReviewControl { RequestReview, CancelReview, ModifyAfterReject, ModifyAfterPassReview }
