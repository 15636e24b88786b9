namespace Game.Data.Identifiers;

/// <summary>The scrolling comments.</summary>
public enum BarrageType { Self, Normal, FullScreen, Official, OfficialFullScrren }
