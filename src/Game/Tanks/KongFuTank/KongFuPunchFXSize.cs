namespace Game.Tanks.KongFuTank;

/// <summary>How far a blow reaches, and its gust.</summary>
public enum KongFuPunchFXSize { Normal, Wide, Long, LongWide, ShortWide = 10 }
